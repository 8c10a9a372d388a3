/*
 * Requests the plans for one card and one amount and passes them through `plansOf`. The key of the
 * request joins the card's first digits and the amount, so the plans load again if the amount has
 * changed when the page regains focus. Where no plans result, an error dialog opens that leads to
 * the ways to pay.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { selectAmountToPay } from '~/state/checkout/selectors';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { financialService } from '~/state/financial/service';
import type { AppStore } from '~/state/store';
import { plansOf } from './plans';

const NO_PLANS =
  'Parece que hubo un error al consultar las cuotas disponibles, podés probar con otro medio de pago, o intentar nuevamente.';
const ALL_PAID = 'Tu crédito en cuenta alcanza para toda la compra: no hace falta la tarjeta.';
const OTHER_ANSWER = 'Hubo un error validando los datos de tu tarjeta';

/** Loads the instalment plans for what is left to pay. `bin` is the first six digits of the card's number. */
export function usePlans(groupId: number, bin: string | undefined) {
  const { getState } = useStore() as AppStore;
  const error = useErrorDialog(() => navigate('CheckoutPaymentMethod', { groupId }));
  // Reads the store when called and doesn't subscribe to it. React calls it as the initializer
  // and, on focus, as the updater of `amount`.
  const toPay = useCallback(() => selectAmountToPay(getState(), groupId), [getState, groupId]);
  const [amount, setAmount] = useState(toPay);
  // The buyer may have changed the account money that she uses, and then come back to this page.
  useFocusEffect(useCallback(() => setAmount(toPay), [toPay]));

  const { answer } = useAnswer(bin && `${bin} ${amount}`, async () => {
    if (amount <= 0) {
      error.show({ message: ALL_PAID });
      return undefined;
    }
    const call = () => financialService.getInstallments(bin!, amount, groupId);
    const card = getState().checkout.purchases[groupId]?.paymentMethods?.options.Card;
    const last = await ask(call, (found) => plansOf(list(found, 'payer_costs'), card), 200);
    // An empty list of plans counts as a failure too.
    if (last.body?.plans.length) return last.body;
    // Without `meta` the status counts as 0, which gives `NO_PLANS`, as does 200 with an empty
    // list. A 204 gives `OTHER_ANSWER`.
    const status = last.meta?.status ?? 0;
    const message = status > 200 && status < 300 ? OTHER_ANSWER : NO_PLANS;
    error.tell(last, { title: 'Error', message });
    return undefined;
  });
  return { ...answer, errorDialog: error.dialog };
}
