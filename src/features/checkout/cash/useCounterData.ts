import { AppConfig } from '~/base/config';
import type { PaymentRecord } from '~/base/records/checkout';
import { useAppSelector } from '~/state/hooks';

/**
 * What the buyer tells at the counter of a cash network, by its label. The company is only asked for if she pays
 * without a slip of the gateway.
 */
export function useCounterData({ ref_id, ref_url }: Partial<PaymentRecord>, orderId: number | undefined) {
  const user = useAppSelector(({ auth }) => auth.user);
  return {
    ...(!ref_url && { 'Empresa:': AppConfig.cashCompany }),
    'Nro de referencia de pago:': ref_id || user,
    'Nro de Orden:': orderId,
  };
}
