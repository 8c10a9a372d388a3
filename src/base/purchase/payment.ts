import type { ConfirmOrderRequest, Denied, PaymentOptionsRecord, WayToPay } from '../records/checkout';

/** What the payment of a purchase is asked to be; nothing where account money pays all. */
export const wayAsked = ({
  paymentInType,
  cardToken,
}: Pick<ConfirmOrderRequest, 'paymentInType' | 'cardToken'>): WayToPay | undefined =>
  paymentInType === 'Mercadopago' && cardToken ? 'Card' : paymentInType;

/** Whether a card, an issuer or a cash network can't pay this purchase: none can where its way is off. */
export const isDenied = (
  rules: Denied | false | undefined,
  { id, payment_type_id }: { id: string; payment_type_id: string },
): boolean => !rules || rules.type_to_deny.includes(payment_type_id) || rules.ids_to_deny.includes(id);

/** Whom an advertisement led to a purchase; nothing when the installation has no id of its own. */
export function marketingData(
  adid: string | null,
  { idfa, googleAdId }: { idfa?: string | null; googleAdId?: string | null },
): ConfirmOrderRequest['marketingData'] {
  if (!adid) return undefined;
  if (idfa) return { id_type: 'idfa', id: idfa, adid };
  return googleAdId ? { id_type: 'gps_adid', id: googleAdId, adid } : { adid };
}

type Balance = PaymentOptionsRecord['balance'];

/** Which account money a purchase that waits for the rest holds already: it was all that there was of that kind. */
export function creditHeld(used = 0, { credit = 0, refunds = 0 }: Partial<Balance> = {}): Balance {
  const kinds = [
    { credit, refunds: 0 },
    { credit: 0, refunds },
    { credit, refunds },
  ];
  const held = kinds.find((one) => one.credit + one.refunds === used);
  return held ?? { credit: 0, refunds: 0 };
}
