import { roundCents } from '../money';
import type { ConfirmOrderRequest, Denied, PaymentOptionsRecord, WayToPay } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';

/** The way to pay that a request asks for. Undefined if account money pays everything. */
export const wayAsked = ({
  paymentInType,
  cardToken,
}: Pick<ConfirmOrderRequest, 'paymentInType' | 'cardToken'>): WayToPay | undefined =>
  paymentInType === 'Mercadopago' && cardToken ? 'Card' : paymentInType;

/** Whether the money is taken at once: from a card, or from the account. All other ways are paid afterwards. */
export const takesMoney = (asked: Pick<ConfirmOrderRequest, 'paymentInType' | 'cardToken'>): boolean =>
  [undefined, 'Card'].includes(wayAsked(asked));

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
 * The account money that an unpaid purchase uses. The record only says how much it was at its last payment, and
 * each kind is always used as far as it goes. So the first choice of kinds is taken that comes to this amount, or if more
 * account money has arrived since, one that covers it.
 */
export function creditHeld(
  { credit_used: used = 0, buying_total: total = 0 }: Partial<OrderGroupRecord>,
  { credit = 0, refunds = 0 }: Partial<Balance> = {},
): Balance {
  const none = { credit: 0, refunds: 0 };
  if (used === 0) return none;
  const kinds = [
    { credit, refunds: 0 },
    { credit: 0, refunds },
    { credit, refunds },
  ];
  const over = (one: Balance) => roundCents(one.credit + one.refunds - used);
  const held = kinds.find((one) => over(one) === 0) ?? kinds.find((one) => over(one) > 0) ?? none;
  return { credit: Math.min(held.credit, total), refunds: Math.min(held.refunds, total) };
}
