import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { isSignedIn } from '~/state/auth/selectors';
import { isFailure } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { addToWaitingList } from '~/state/product/creators';
import type { AppStore } from '~/state/store';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { styles } from './styles';

const failed = { title: 'Ups!\nHubo un error en la operación', message: 'Volvé a intentarlo!' };

/** Puts the user on the waiting list of a reserved product. She is notified when it is for sale again. */
export function WaitingListButton({ product }: { product: ProductRecord }) {
  const { dispatch, getState } = useStore() as AppStore;
  const { validateWithCallback } = useAuthGuard();
  const error = useErrorDialog();
  const [busy, setBusy] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const waiting = product.waiting_on_reservation_drop;
  const isWaiting = useAppSelector(
    (state) => isSignedIn(state) && waiting?.some(({ id }) => id === state.auth.user),
  );

  const wait = async () => {
    const { auth } = getState();
    if (auth.user === null) return;
    setBusy(true);
    const last = await dispatch(addToWaitingList(product.id, auth.user, auth, product));
    setBusy(false);
    if (addToWaitingList.done.match(last)) setIsDone(true);
    if (isFailure(last)) error.tell(last, failed);
  };
  return (
    <>
      <PrimaryButton
        text={isWaiting ? 'TE AVISAMOS SI SE LIBERA' : 'AVISARME SI SE LIBERA'}
        icon="shopbag"
        loading={busy}
        disabled={isWaiting}
        onPress={() => validateWithCallback(() => void wait())}
        style={[styles.button, styles.twoThirds]}
        textStyle={styles.longText}
      />
      <ErrorModal
        visible={isDone}
        onClose={() => setIsDone(false)}
        title={'Listo!\nTe avisamos si vuelve a\nestar disponible'}
        message="Estate atenta!"
      />
      {error.dialog}
    </>
  );
}
