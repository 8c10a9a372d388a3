import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useStillInView } from '~/platform/inView';
import { isRefused, type Outcome } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';
import { noTaxId } from '~/ui/inputs/TaxIdBoxes';
import { allowUserTagCreation, getUserAfipInfo, updatePersonId } from '~/state/users/creators';

/** The result of looking the number up at the tax agency, or of saving it. */
export type Outcomes = 'found' | 'unknown' | 'noAnswer' | 'saved' | 'taken' | 'notSaved';

/**
 * Looks the tax number up, and saves it when the user has confirmed that it is hers. With `edit` she comes from her
 * account, otherwise from a sale that is waiting for the number.
 */
export function useTaxId(edit = false) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isStillInView = useStillInView();
  const [outcome, setOutcome] = useState<Outcomes>();
  const [loading, setLoading] = useState(false);
  const { typed, change, forget, send, isSending } = useSending('own tax id', { boxes: noTaxId });
  const { boxes } = typed;
  const error = useErrorDialog();

  const endOf = async (request: Request) => {
    setLoading(true);
    const last = await dispatch(request);
    setLoading(false);
    return last;
  };
  const startOver = (why?: Outcomes) => {
    forget();
    setOutcome(why);
  };
  /** If the server hasn't checked the number, it stays in the boxes, because it may be right. */
  const fail = (last: Outcome, why: Outcomes) => {
    if (isRefused(last)) return startOver(why);
    setOutcome(undefined);
    error.tell(last);
  };

  const lookUp = async () => {
    Keyboard.dismiss();
    const last = await endOf(getUserAfipInfo(boxes.join('')));
    // The user has left the page: neither open a dialog nor tell the sale.
    if (!isStillInView()) return;
    if (getUserAfipInfo.done.match(last)) return setOutcome('found');
    const noAnswer = last.meta?.status === 408;
    if (noAnswer && !edit) dispatch(allowUserTagCreation('allow-error'));
    fail(last, noAnswer ? 'noAnswer' : 'unknown');
  };
  const save = async () => {
    const isSaved = await send('guardar tu CUIT o CUIL', updatePersonId(boxes.join('-')), {
      news: 'Guardamos tu CUIT o CUIL',
      failure: (last) => ({ show: () => fail(last, last.meta?.status === 409 ? 'taken' : 'notSaved') }),
    });
    if (!isSaved) return;
    dispatch(allowUserTagCreation('allow-success'));
    setOutcome('saved');
  };
  const close = () => {
    startOver();
    // If the tax agency doesn't respond, the sale goes on without the number.
    if (outcome === 'saved' || (outcome === 'noAnswer' && !edit)) navigation.goBack();
  };

  return {
    loading: loading || isSending,
    boxes,
    type: (digits: typeof boxes) => change({ boxes: digits }),
    clear: forget,
    lookUp,
    save,
    outcome,
    close,
    errorDialog: error.dialog,
  };
}
