/*
 * Checks what becomes of a payment whose answer never arrived: whether the purchase now shows an
 * answer, how long the buyer has to wait, and when the app may forget the try. Each case builds a
 * try with `sent`, dated back from a fixed clock, and compares it with a purchase as read later.
 */
import { MINUTE } from '../dates';
import type { PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { isAnswered, isSettled, recordOf, waitsUntil, type UnansweredPayment } from './unanswered';

const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
const purchase = (status: string, payment?: Partial<PaymentRecord>) =>
  ({ status, credit_used: 0, financial_record_in: payment }) as OrderGroupRecord;
const made = purchase('STATUS_CREATED');
const byTransfer = purchase(WAITING, { type: 'Bank' });
const counter = { type: 'Mercadopago', method: 'rapipago' } as const;
const inCash = purchase(WAITING, counter);
const byCard = { type: 'Mercadopago', method: 'andina' } as const;

/**
 * Half past the minute, so that rounding up to a whole minute shows in the results.
 */
const now = Date.parse('2027-03-03T14:05:30');
// The tested functions read `Date.now()` themselves, so the clock has to stand at the moment from
// which `sent` counts back.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());
/**
 * `before` is kept as the text from `recordOf`, not as the purchase. A negative `minutesAgo` puts
 * the try in the future, as after a clock was set back.
 */
const sent = (takesMoney: boolean, minutesAgo = 0, before = made): UnansweredPayment => ({
  id: 'a',
  user: 1,
  groupId: 7,
  products: [],
  at: now - minutesAgo * MINUTE,
  takesMoney,
  before: recordOf(before),
});

// While a purchase awaits payment, a try that takes money is never answered by it; another one is
// answered only if the record changed, as with the new `ref_id`.
test.each([
  ['a card, and nothing has come', true, made, made, false],
  ['a card, and it is being charged', true, made, purchase(WAITING, byCard), true],
  ['a card, and it was refused', true, made, purchase('STATUS_CANCELLED_BY_PAYMENT', byCard), true],
  ['a card, and an earlier transfer has arrived late', true, made, byTransfer, false],
  ['account money', true, made, purchase('STATUS_ACCREDITED'), true],
  ['a transfer', false, made, byTransfer, true],
  ['a transfer, but the purchase still waits for cash', false, inCash, inCash, false],
  ['a new number for the same counter', false, inCash, purchase(WAITING, { ...counter, ref_id: '2' }), true],
])('what the purchase says of the last payment: %s', (_, takesMoney, before, found, is) => {
  expect(isAnswered(sent(takesMoney, 0, before), found)).toBe(is);
});

test('only money that may just be taken makes the buyer wait, and never longer than three minutes', () => {
  // Gives the minutes left from now, or undefined if there is nothing to wait for.
  const until = (...payments: [boolean, number][]) => {
    const end = waitsUntil(payments.map((one) => sent(...one)));
    return end && (end - now) / MINUTE;
  };
  // Sent now, the wait would end at 14:07:30, which is rounded up to 14:08, so 2.5 minutes. Sent
  // 2.5 minutes ago, it ended at 14:05:00 and is over.
  expect([until([true, 0]), until([true, 1]), until([true, 2.5]), until([false, 0])]).toEqual([
    2.5,
    1.5,
    undefined,
    undefined,
  ]);
  // The try of five minutes ago has run out and the last one takes no money, so only the middle
  // one counts.
  expect(until([true, 5], [true, 1], [false, 0])).toBe(1.5);
  // The phone's clock was set back by a day.
  expect(until([true, -24 * 60])).toBeUndefined();
});

// A cancelled purchase settles the try only once its wait is over. An unpaid one has to outlast
// `terms.minutesToPay`; a try dated in the future has a negative age and is kept.
test.each([
  ['cancelled, while the card may still be charged', 'STATUS_CANCELLED_BY_UNCONFIRMED', 1, false],
  ['cancelled, and nobody waits for the card any more', 'STATUS_CANCELLED_BY_UNCONFIRMED', 5, true],
  ['still unpaid after five minutes', 'STATUS_CREATED', 5, false],
  ['still unpaid after an hour', 'STATUS_CREATED', 61, true],
  ['still unpaid, and the phone’s clock was set back', 'STATUS_CREATED', -24 * 60, false],
])('whether the app forgets a payment if its purchase is %s', (_, status, minutesAgo, is) => {
  expect(isSettled(sent(true, minutesAgo), purchase(status))).toBe(is);
});
