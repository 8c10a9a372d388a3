import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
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

/** Asks once in how many payments a card with these first digits can pay. */
export function usePlans(bin: string | undefined) {
  const { getState } = useStore() as AppStore;
  const [found, setFound] = useState<ReturnType<typeof plansOf>>();
  const [problem, setProblem] = useState<string>();
  useEffect(() => {
    const state = getState();
    const { order, paymentMethods } = state.checkout;
    const amount = selectAmountToPay(state);
    if (!bin || !order || amount <= 0) return;
    const call = () => financialService.getInstallments(bin, amount, order.id);
    const card = paymentMethods?.options.Card;
    void ask(call, (body) => plansOf(list(body, 'payer_costs'), card), 200).then(({ body, meta }) => {
      if (body?.plans.length) return setFound(body);
      // The app itself may be telling of the failure.
      if (tellsOfFailure(getState())) return chooseOtherWay();
      const status = meta?.status ?? 0;
      setProblem(status > 200 && status < 300 ? OTHER_ANSWER : NO_PLANS);
    });
  }, [bin, getState]);
  const closeProblem = () => {
    setProblem(undefined);
    chooseOtherWay();
  };
  return { ...found, problem, closeProblem };
}
