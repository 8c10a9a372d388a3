import { isDenied } from '~/base/purchase/payment';
import type { CashMethodRecord } from '~/base/records/checkout';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { sendRequest } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { financialService } from '~/state/financial/service';
import { useAppSelector } from '~/state/hooks';

const cashKinds = ['ticket', 'atm'];

const NOT_LOADED = 'No pudimos cargar los lugares para pagar en efectivo. Volvé a intentarlo.';

type Refusal = { message?: string; token?: { message?: string } } | null | undefined;

/**
 * Loads the cash networks where this purchase can be paid. `methods` is undefined until they are loaded. If that fails,
 * the buyer reads why and goes back to the ways to pay.
 */
export function useCashMethods(groupId: number) {
  const error = useErrorDialog(() => navigate('CheckoutPaymentMethod', { groupId }));
  const rules = useAppSelector(
    ({ checkout }) => checkout.purchases[groupId]?.paymentMethods?.options.Mercadopago,
  );

  const { answer } = useAnswer('methods', async (): Promise<CashMethodRecord[]> => {
    // The response may be empty.
    const read = (sent: Parameters<typeof list<CashMethodRecord>>[0]) =>
      sent ? list(sent, 'id', 'name') : [];
    const { value, failure, body, told } = await sendRequest(financialService.getGatewayMethods, 200, read);
    if (value) return value;
    const said = (failure.data ?? body) as Refusal;
    const message = said?.message ?? said?.token?.message ?? NOT_LOADED;
    error.tell({ meta: { status: failure.status, told } }, { title: 'Error', message });
    return [];
  });

  return {
    methods: answer?.filter(
      (method) => cashKinds.includes(method.payment_type_id) && !isDenied(rules, method),
    ),
    errorDialog: error.dialog,
  };
}
