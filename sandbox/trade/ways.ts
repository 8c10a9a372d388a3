import { randomInt, randomUUID } from 'node:crypto';
import type { ConfirmOrderRequest, PaymentMethodCode } from '~/base/records/checkout';
import { HERE } from '../core/answer';
import { refuse } from '../core/refuse';
import type { Market, Payment, Purchase } from '../data/model';
import { deniedIds, isCashNetwork } from './gateway';

export type Means = Omit<ConfirmOrderRequest, 'marketingData' | 'deviceId' | 'installments'>;

/**
 * The last four digits of a card decide what the gateway answers, and after how many milliseconds. With null
 * it never answers.
 */
const verdicts: Record<string, { accept: boolean; after: number } | null> = {
  2222: { accept: true, after: 6000 },
  3333: { accept: false, after: 0 },
  4444: null,
};
const AT_ONCE = { accept: true, after: 0 };

function payByCard(market: Market, token: string, at: Date): Pick<Payment, 'card' | 'verdict'> {
  const card = market.cardTokens.get(token);
  if (!card) throw refuse(400, 'The gateway does not know this card');
  if (card.lastDigits === '5555') throw refuse(400, 'The gateway did not take the payment');
  const { [card.lastDigits]: verdict = AT_ONCE } = verdicts;
  return {
    card: card.lastDigits,
    verdict: verdict && { accept: verdict.accept, at: new Date(at.getTime() + verdict.after) },
  };
}

/** The type of the payment for each way to pay that the app may send. */
export const paymentTypes: Record<PaymentMethodCode, Payment['type']> = {
  Bank: 'Bank',
  Mercadopago: 'Mercadopago',
  Pasarela: 'Mercadopago',
  Pasarela_MC: 'Mercadopago',
};

/** The payment for the part that account money doesn't cover. */
export function paymentBy(market: Market, { buyer }: Purchase, means: Means, at: Date): Payment {
  const { paymentInType: way, mercadoPagoMethod: method = null, cardToken } = means;
  if (!way) throw refuse(400, 'Account money does not cover the price, so a way to pay is needed');
  const payment: Payment = {
    type: paymentTypes[way],
    method,
    status: 'STATUS_CREATED',
    preference: null,
    reference: null,
    page: null,
    rejection: null,
    verdict: null,
    card: null,
  };
  if (payment.type === 'Bank') return { ...payment, method: null };
  if (way !== 'Mercadopago') return { ...payment, method: way.toUpperCase(), preference: randomUUID() };
  if (!method || deniedIds.includes(method)) throw refuse(400, 'This card or cash network is not accepted');
  if (cardToken) return { ...payment, ...payByCard(market, cardToken, at) };
  if (!isCashNetwork(method)) throw refuse(400, 'A card needs its token');
  // The marketplace handles Rapipago itself: the buyer tells her user id at the counter, so there is no slip.
  if (method === 'rapipago') return { ...payment, reference: String(buyer.id) };
  const reference = String(randomInt(1e9, 1e10));
  return { ...payment, reference, page: `${HERE}/gateway/slips/${reference}` };
}
