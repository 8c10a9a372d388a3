/*
 * Checks the sums that a buyer reads, both while the app works them out itself and once the server
 * has created the order. One fixture feeds `amountToPay` and `summaryAmounts`, which have to agree
 * on the total.
 */
import type { OrderGroupRecord } from '../records/order';
import { amountToPay, orderAmounts, summaryAmounts } from './totals';

const noMoney = { credit: 0, refunds: 0, others: 0 };
type Checkout = Parameters<typeof amountToPay>[0] & Parameters<typeof summaryAmounts>[0];
/**
 * `promotionsTotal` has to equal the two parts of `promotionEstimate`, 100 + 50, because one
 * function reads the sum and the other the parts.
 */
const checkout: Checkout = {
  total: 1000,
  totalShippingEstimate: 200,
  promotionsTotal: 150,
  promotionEstimate: { value: 100, valueShipping: 50 },
  discounts: { value: '100.00' },
  paymentMethodAmount: { ...noMoney, credit: 50 },
};

// With no changes it is 1000 + 200 - 150 - 100 - 50 = 900. Refunds of 5000 would make it negative,
// so it stops at 0.
test.each<[string, Partial<Checkout>, number]>([
  ['all of it', {}, 900],
  ['no shipping chosen, no discount', { totalShippingEstimate: null, discounts: {} }, 800],
  ['account money that pays more than is due', { paymentMethodAmount: { ...noMoney, refunds: 5000 } }, 0],
  ['halves of a cent go up', { total: 1000.005 }, 900.01],
])('still to be paid: %s', (_, changes, amount) => {
  expect(amountToPay({ ...checkout, ...changes })).toBe(amount);
  expect(summaryAmounts({ ...checkout, ...changes }).total).toBe(amount);
});

test('the lines of the summary, before and after there is an order', () => {
  const lines = { products: 900, shipping: 150, subtotal: 1050, discount: 100, total: 900 };
  expect(summaryAmounts(checkout)).toEqual(lines);
  // No shipment counts as 0, and the shipping promotion of 50 is still taken off.
  expect(summaryAmounts({ ...checkout, totalShippingEstimate: null }).shipping).toBe(-50);

  const order = {
    total_products_buying_price: 1000,
    total_products_promotion: 350,
    total_free_shippings_promotions_price: 150,
    total_shippings_price: 230,
    total_discount: 100,
    buying_total: 780,
  } as OrderGroupRecord;
  // Free shipping is part of the promotions, so products lose only 350 - 150 = 200, and shipping
  // is 230 - 150 = 80. The total is 780 less the 50 of credit.
  expect(orderAmounts(order, checkout.paymentMethodAmount!)).toEqual({
    products: 800,
    shipping: 80,
    subtotal: 880,
    discount: 100,
    total: 730,
  });
});
