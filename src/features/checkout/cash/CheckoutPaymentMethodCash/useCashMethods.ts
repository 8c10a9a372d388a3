import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isDenied } from '~/base/purchase/payment';
import type { CashMethodRecord } from '~/base/records/checkout';
import { navigate } from '~/navigation/navigation';
import { replyTo } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { financialService } from '~/state/financial/service';
import { useAppSelector } from '~/state/hooks';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppStore } from '~/state/store';

const cashKinds = ['ticket', 'atm'];

type Refusal = { message?: string; token?: { message?: string } } | null | undefined;

/** The networks where this purchase can be paid in cash; none while they are asked for. */
export function useCashMethods() {
  const { getState } = useStore() as AppStore;
  const [answer, setAnswer] = useState<{ all: CashMethodRecord[]; error?: string }>();
  const rules = useAppSelector(({ checkout }) => checkout.paymentMethods?.options.Mercadopago);

  useEffect(() => {
    // The gateway may have nothing to say.
    const read = (body: Parameters<typeof list<CashMethodRecord>>[0]) =>
      body ? list(body, 'id', 'name') : [];
    void replyTo(financialService.getPaymentMethods, 200, read).then(({ value, failure, body }) => {
      const said = (failure.data ?? body) as Refusal;
      const error =
        said?.message ?? said?.token?.message ?? 'Hubo un error validando los datos de tu tarjeta';
      // The app's own dialog lies over the page already.
      if (!value && tellsOfFailure(getState())) navigate('CheckoutPaymentMethod');
      else setAnswer(value ? { all: value } : { all: [], error });
    });
  }, [getState]);

  return {
    methods: answer?.all.filter(
      (method) => cashKinds.includes(method.payment_type_id) && !isDenied(rules, method),
    ),
    error: answer?.error,
  };
}
