/*
 * Checks two decisions about the payment that the server already holds: whether it was accepted
 * since the buyer's tap, and whether it makes her next request needless. The first table compares
 * two states of one purchase, the second sets one state against a request. Both build their
 * purchases with `group` and share the same fixtures.
 */
import type { ConfirmOrderRequest, PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { isPaymentAccepted, isPaymentFinal } from './taken';

const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
/**
 * The cast lets a row give only the fields that the checks read. Without a payment the record is
 * null, as for a purchase that nobody has confirmed.
 */
const group = (status: OrderGroupRecord['status'], payment: Partial<PaymentRecord> | null = null) =>
  ({ status, financial_record_in: payment }) as OrderGroupRecord;
const made = group('STATUS_CREATED');
const transfer = group(WAITING, { type: 'Bank' });
/**
 * The card and the cash network have the same type, so only the method tells them apart.
 */
const card = { type: 'Mercadopago', method: 'andina' } as const;
const counter = { type: 'Mercadopago', method: 'rapipago' } as const;

// The first purchase is the state before the tap, the second the state after it. Going from
// rapipago to pagofacil changes the compared text though the status stays the same, whereas the
// same transfer twice gives equal texts and so false.
test.each<[string, OrderGroupRecord, OrderGroupRecord, boolean]>([
  ['paid, however', made, group('STATUS_ACCREDITED', card), true],
  ['a transfer', made, transfer, true],
  ['the transfer of an earlier tap', transfer, transfer, false],
  ['a card that is being charged', transfer, group(WAITING, card), true],
  ['a card that was refused', made, group('STATUS_CANCELLED_BY_PAYMENT', card), true],
  [
    'another cash network',
    group(WAITING, counter),
    group(WAITING, { ...counter, method: 'pagofacil' }),
    true,
  ],
  ['the gateway', made, group(WAITING, { ...card, method: 'PASARELA' }), true],
  ['it lapsed', transfer, group('STATUS_CANCELLED_BY_PAYMENT', { type: 'Bank' }), false],
  ['it was never confirmed', made, made, false],
])('the server has accepted a payment since the tap: %s', (_, before, now, is) => {
  // The arguments are in the opposite order to the columns: the newer state comes first.
  expect(isPaymentAccepted(now, before)).toBe(is);
});

test.each<[string, OrderGroupRecord, Partial<ConfirmOrderRequest>, boolean]>([
  ['a card, whatever she taps now', group(WAITING, card), { paymentInType: 'Bank' }, true],
  ['a transfer, again', transfer, { paymentInType: 'Bank' }, true],
  ['a transfer, but now with account money', transfer, { paymentInType: 'Bank', useCredit: true }, false],
  ['a transfer, then a card', transfer, { paymentInType: 'Mercadopago', cardToken: 'x' }, false],
  [
    'a transfer whose receipt is being checked',
    group(WAITING, { type: 'Bank', status: 'STATUS_PROCESSING' }),
    { paymentInType: 'Mercadopago', cardToken: 'x' },
    true,
  ],
  [
    'a cash network, in capitals',
    group(WAITING, counter),
    { paymentInType: 'Mercadopago', mercadoPagoMethod: 'RAPIPAGO' },
    true,
  ],
  [
    'another cash network',
    group(WAITING, counter),
    { paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' },
    false,
  ],
])('a payment that was accepted late makes the next one needless: %s', (_, found, asked, is) => {
  // A row's own values come last, so `useCredit: true` replaces the default. With `credit_used` at
  // 0, that request no longer matches the transfer found.
  const how = { useCredit: false, useRefunds: false, ...asked };
  expect(isPaymentFinal({ ...found, credit_used: 0 }, how)).toBe(is);
});
