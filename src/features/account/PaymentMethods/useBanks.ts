/*
 * Gives the banks from the financial state with the progress of their request; the caller has to
 * render `errorDialog`, or a failure stays unseen.
 */
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { getBankList } from '~/state/financial/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

const notLoaded = {
  title: 'Error',
  message: 'Hubo un error recuperando los datos bancarios. Por favor prueba nuevamente más tarde',
};

/** The list of banks. It is loaded only if the store doesn't have it yet. */
export function useBanks() {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(({ financial }) => financial.banks);
  const error = useErrorDialog();
  // An empty list counts as not loaded. As soon as the store has a bank, the key becomes undefined
  // and nothing is requested.
  const { loading, failed, retry } = useAnswer(banks.length ? undefined : 'banks', async () => {
    const last = await dispatch(getBankList());
    if (getBankList.done.match(last)) return last.payload.data;
    error.tell(last, notLoaded);
    return undefined;
  });
  return { banks, loading, failed, retry, errorDialog: error.dialog };
}
