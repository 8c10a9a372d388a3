/*
 * Runs `paymentState` over a table of statuses and payment records with the state that each pair
 * must give. The same waiting status can mean awaited or inReview, depending on the payment record
 * beside it.
 */
import type { PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { paymentState, type PaymentState } from './paymentState';

/**
 * The rows below also add a suffix. `_PENDING` is enough for inReview, while `_BANK` gets there
 * through the receipt step.
 */
const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
const transfer = { type: 'Bank' } as const;
/**
 * Counts as a card, so waiting means inReview. Rows that replace the method with `rapipago` or
 * `PASARELA` are awaited under the same status.
 */
const card = { type: 'Mercadopago', method: 'andina' } as const;

// `STATUS_CANCELLED_BY_PAYMENT` shares its prefix with the other cancellations, so it must be
// tested before them, or a refused payment would read as none.
test.each<[string, PaymentState, string, Partial<PaymentRecord>?]>([
  ['it was only made', 'none', 'STATUS_CREATED'],
  ['it lapsed before anything was paid', 'none', 'STATUS_CANCELLED_BY_UNCONFIRMED'],
  ['the buyer has cancelled it', 'none', 'STATUS_CANCELLED_BY_BUYER', transfer],
  ['it was paid back', 'none', 'STATUS_CANCELLED_BY_REFUND', card],
  ['a transfer', 'awaited', WAITING, transfer],
  ['a transfer whose receipt was refused', 'awaited', WAITING, { ...transfer, status: 'STATUS_REJECTED' }],
  [
    'a transfer whose receipt is being checked',
    'inReview',
    WAITING,
    { ...transfer, status: 'STATUS_PROCESSING' },
  ],
  ['the same, told by the purchase itself', 'inReview', `${WAITING}_BANK`, transfer],
  ['cash', 'awaited', WAITING, { ...card, method: 'rapipago' }],
  ['the gateway’s page', 'awaited', WAITING, { ...card, method: 'PASARELA' }],
  ['the gateway checks the payment', 'inReview', `${WAITING}_PENDING`, { ...card, method: 'PASARELA' }],
  ['a card that is being charged', 'inReview', WAITING, card],
  ['a card that was refused', 'refused', 'STATUS_CANCELLED_BY_PAYMENT', card],
  ['a transfer that never came', 'refused', 'STATUS_CANCELLED_BY_PAYMENT', transfer],
  ['account money has paid everything', 'paid', 'STATUS_ACCREDITED'],
  ['one of its orders is on the way', 'paid', 'STATUS_SENDING', card],
])('what a purchase tells of its payment: %s', (_, state, status, payment = undefined) => {
  expect(paymentState({ status, financial_record_in: payment } as OrderGroupRecord)).toBe(state);
});
