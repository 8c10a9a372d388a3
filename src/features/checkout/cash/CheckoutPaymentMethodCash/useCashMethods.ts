import { useStore } from 'react-redux';
import { isDenied } from '~/base/purchase/payment';
import type { CashMethodRecord } from '~/base/records/checkout';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { sendRequest } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { financialService } from '~/state/financial/service';
import { useAppSelector } from '~/state/hooks';
import { tellsOfFailure } from '~/state/modal/slice';
import type { AppStore } from '~/state/store';

const cashKinds = ['ticket', 'atm'];

interface Methods {
  all: CashMethodRecord[];
  /** The text of the error if the networks failed to load. */
  error?: string;
}

type Refusal = { message?: string; token?: { message?: string } } | null | undefined;

/** Loads the cash networks where this purchase can be paid. `methods` is undefined until they are loaded. */
export function useCashMethods() {
  const { getState } = useStore() as AppStore;
  const rules = useAppSelector(({ checkout }) => checkout.paymentMethods?.options.Mercadopago);

  const { answer } = useAnswer('methods', async (): Promise<Methods | undefined> => {
    // The response may be empty.
    const read = (sent: Parameters<typeof list<CashMethodRecord>>[0]) =>
      sent ? list(sent, 'id', 'name') : [];
    const { value, failure, body } = await sendRequest(financialService.getPaymentMethods, 200, read);
    if (value) return { all: value };
    // The app already shows a dialog about this failure.
    if (tellsOfFailure(getState())) return void navigate('CheckoutPaymentMethod');
    const said = (failure.data ?? body) as Refusal;
    const error = said?.message ?? said?.token?.message ?? 'Hubo un error validando los datos de tu tarjeta';
    return { all: [], error };
  });

  return {
    methods: answer?.all.filter(
      (method) => cashKinds.includes(method.payment_type_id) && !isDenied(rules, method),
    ),
    error: answer?.error,
  };
}
