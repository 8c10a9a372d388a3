/*
 * Checks how `plansOf` merges the plans of the two processing modes and turns the gateway's codes
 * into numbers of instalments.
 */
import type { InstallmentOption } from '~/base/records/checkout';
import { plansOf } from './plans';

const option = (mode: InstallmentOption['processing_mode'], method: string, ...counts: number[]) => ({
  processing_mode: mode,
  payment_method_id: method,
  payer_costs: counts.map((installments) => ({
    installments,
    installment_amount: 100,
    installment_rate: 0,
    total_amount: 100,
  })),
});
/**
 * In 'gate' the second 13 means 13 itself. Only 'agg' has 9, and 'other' has to be ignored as a
 * second gateway option.
 */
const offered = [
  option('aggregator', 'agg', 1, 3, 9, 12),
  option('gateway', 'gate', 1, 13, 16, 7, 8, 13),
  option('gateway', 'other', 2),
];
const card = { type_to_deny: [], ids_to_deny: [] };

// A pair is the number shown and its code: [3, 13] is shown as 3 and paid as 13.
test.each([
  ['both', true, true, 'gate', [[1], [3, 13], [6, 16], [9], [12, 7], [13], [18, 8]]],
  ['its own alone', true, false, 'gate', [[1], [3, 13], [6, 16], [12, 7], [13], [18, 8]]],
  ['the other one’s', false, true, 'agg', [[1], [3], [9], [12]]],
  ['none', false, false, undefined, []],
])('the gateway offers %s', (_, gateway, aggregator, methodId, shown) => {
  const found = plansOf(offered, { ...card, gateway, aggregator });
  const plans = found.plans.map(({ installments, real_installments: code }) => [
    installments,
    ...(code ? [code] : []),
  ]);
  expect([found.methodId, plans]).toEqual([methodId, shown]);
});
