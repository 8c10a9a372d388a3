import { roundCents } from '../money';
import type { ConfirmOrderRequest, Denied, PaymentOptionsRecord, WayToPay } from '../records/checkout';

/** The way to pay that a request asks for. Undefined if account money pays everything. */
export const wayAsked = ({
  paymentInType,
  cardToken,
}: Pick<ConfirmOrderRequest, 'paymentInType' | 'cardToken'>): WayToPay | undefined =>
  paymentInType === 'Mercadopago' && cardToken ? 'Card' : paymentInType;

/**
 * Whether a card, an issuer or a cash network can't pay this purchase. If `rules` is missing or false, none
 * of them can.
 */
export const isDenied = (
  rules: Denied | false | undefined,
  { id, payment_type_id }: { id: string; payment_type_id: string },
): boolean => !rules || rules.type_to_deny.includes(payment_type_id) || rules.ids_to_deny.includes(id);

/**
 * The ids by which the marketing services know whose advertisement led to a purchase. Undefined if this
 * installation has no id.
 */
export function marketingData(
  adid: string | null,
  { idfa, googleAdId }: { idfa?: string | null; googleAdId?: string | null },
): ConfirmOrderRequest['marketingData'] {
  if (!adid) return undefined;
  if (idfa) return { id_type: 'idfa', id: idfa, adid };
  return googleAdId ? { id_type: 'gps_adid', id: googleAdId, adid } : { adid };
}

type Balance = PaymentOptionsRecord['balance'];

/** Whether the buyer still has the account money that she has applied. She may have spent it on another phone. */
export const covers = ({ credit = 0, refunds = 0 }: Partial<Balance>, applied: Balance): boolean =>
  credit >= applied.credit && refunds >= applied.refunds;

/**
 * Which kinds of account money an unpaid purchase has already used. `used` is only their sum, but a kind is
 * always used up completely, so the sum tells which ones they were.
 */
export function creditHeld(used = 0, { credit = 0, refunds = 0 }: Partial<Balance> = {}): Balance {
  const kinds = [
    { credit, refunds: 0 },
    { credit: 0, refunds },
    { credit, refunds },
  ];
  const held = kinds.find((one) => roundCents(one.credit + one.refunds) === roundCents(used));
  return held ?? { credit: 0, refunds: 0 };
}
