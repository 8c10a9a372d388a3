import { useState } from 'react';
import { useStore } from 'react-redux';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { selectAmountToPay } from '~/state/checkout/selectors';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { financialService } from '~/state/financial/service';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppStore } from '~/state/store';
import { plansOf } from './plans';

const NO_PLANS =
  'Parece que hubo un error al consultar las cuotas disponibles, podés probar con otro medio de pago, o intentar nuevamente.';
const OTHER_ANSWER = 'Hubo un error validando los datos de tu tarjeta';

const chooseOtherWay = () => navigate('CheckoutPaymentMethod');

/** Loads the instalment plans for a card. `bin` is the first six digits of its number. */
export function usePlans(bin: string | undefined) {
  const { getState } = useStore() as AppStore;
  const [problem, setProblem] = useState<string>();
  const { answer } = useAnswer(bin, async (digits) => {
    const state = getState();
    const { order, paymentMethods } = state.checkout;
    const amount = selectAmountToPay(state);
    if (!order || amount <= 0) return undefined;
    const call = () => financialService.getInstallments(digits, amount, order.id);
    const card = paymentMethods?.options.Card;
    const { body, meta } = await ask(call, (found) => plansOf(list(found, 'payer_costs'), card), 200);
    if (body?.plans.length) return body;
    // If the app already shows a dialog about this failure, there is no need for another one.
    if (tellsOfFailure(getState())) return void chooseOtherWay();
    const status = meta?.status ?? 0;
    setProblem(status > 200 && status < 300 ? OTHER_ANSWER : NO_PLANS);
    return undefined;
  });
  const closeProblem = () => {
    setProblem(undefined);
    chooseOtherWay();
  };
  return { ...answer, problem, closeProblem };
}
