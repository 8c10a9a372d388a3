/*
 * Checks the money of an order from both sides: how a sale is split into rows, what the seller
 * earns, and which lines a buyer or seller reads. The split is compared as text and also added up,
 * because rounding must not lose a peso. The other tests pass small orders to the functions of the
 * summary and compare labels with amounts.
 */
import type { OrderRecord } from '../records/order';
import { breakdown, type BreakdownInput } from './commission';
import {
  positiveMoney,
  creditLines,
  sellerEarnings,
  paidLines,
  reductionLines,
  refundLines,
} from './summary';

/**
 * `input` is spread last, so a case can replace the price of 1.500 and the fee of 20%. A row
 * without a percentage has two spaces after its colon.
 */
const rowsOf = (input: Partial<BreakdownInput>) =>
  breakdown({ finalPrice: '1.500', zofCommissions: 20, ...input }).rows.map(
    ({ detail, percentage, amount }) => `${detail}: ${percentage} ${amount}`,
  );
const sale = (more: object) => ({
  orderDetail: { selling_subtotal: 1500, selling_total: 1200, ...more } as OrderRecord,
});
/**
 * The positive record comes first to show that `breakdown` skips it: only a negative "Sale" counts
 * as withheld VAT.
 */
const withheld = (value: number) => ({
  financial_records: [
    { type: 'Sale', value: 9 },
    { type: 'Sale', value },
  ],
});
/**
 * The "-" of a row without an amount becomes NaN, and so counts as 0 in the sum.
 */
const pesos = (text: string) => Number(text.replaceAll('.', '')) || 0;

test('a typed price is split among all who get a part of it', () => {
  expect(rowsOf({})).toEqual([
    'Medios de pago: 7% 105',
    'Impuestos (IVA, IIBB, etc): 8% 120',
    'Percepción de IVA (RG5319)*: - -',
    'Comisión ZOF: 5% 75',
    'PARA VOS: 80% 1.200',
  ]);
  // The supplier's half of 1500 is 750. The fee takes 300, which leaves 450, or 100 - 20 - 50 =
  // 30%.
  expect(rowsOf({ hasResellerSku: true }).slice(-2)).toEqual([
    'PARA TU VENDEDOR: 50% 750',
    'PARA VOS: 30% 450',
  ]);
  // An empty text isn't replaced by the default price, but `Number('')` is 0 as well.
  expect(breakdown({ finalPrice: '', zofCommissions: 20 }).sold).toBe('0');
});

// The commission is what the other rows leave. For 1055 sold and 844 earned, 211 remain; payment
// costs of 73.85 become 74 and taxes of 84.4 become 84, so the commission is 211 - 74 - 84 = 53.
// In the last case the return costs 300, which lowers the seller's part from 1200 to 900 and
// leaves its percentage empty.
test.each([
  ['nothing more is said', {}, ['Comisión ZOF: 5% 75', 'PARA VOS: 80% 1.200']],
  [
    'VAT is withheld',
    { selling_total: 1155, ...withheld(-45) },
    ['Percepción de IVA (RG5319)*: 3% 45', 'Comisión ZOF: 5% 75', 'PARA VOS: 77% 1.155'],
  ],
  [
    'it is the first',
    { selling_total: 1455, ...withheld(-45), seller_discount: { type: 'FIX_COMMISSION' } },
    ['Comisión ZOF - Promo primera venta: 0% -', 'Percepción de IVA (RG5319)*: 3% 45', 'PARA VOS: 97% 1.455'],
  ],
  [
    'a supplier has all',
    { partners_selling_total: 750, selling_total: 450 },
    ['PARA TU VENDEDOR: 50% 750', 'PARA VOS: 30% 450'],
  ],
  [
    'suppliers have a part',
    { partners_selling_total: 250, non_partners_selling_total: 800, selling_total: 950 },
    [
      'Para tus vendedores (ZAR EDU):  250',
      'PARA VOS (Venta ZAR EDU):  150',
      'PARA VOS (Venta propia):  800',
    ],
  ],
  [
    'a part was given away, or came back',
    { total_products_original_price: 3000, selling_subtotal: 1055, selling_total: 844 },
    [
      'Medios de pago: 7% 74',
      'Impuestos (IVA, IIBB, etc): 8% 84',
      'Percepción de IVA (RG5319)*: - -',
      'Comisión ZOF: 5% 53',
      'PARA VOS: 80% 844',
    ],
  ],
  [
    'a garment came back at her cost',
    {
      change_status: { punishment: true },
      financial_records: [
        { type: 'Sanction', value: -2700 },
        { type: 'Sale', value: 3600 },
      ],
    },
    ['Comisión ZOF: 5% 75', 'Envío del cambio:  300', 'PARA VOS:  900'],
  ],
])('the parts of a sale add up: %s', (_, more, last) => {
  const { sold, rows } = breakdown({ zofCommissions: 20, ...sale(more) });
  // Holds for the rounded rows, not just for the exact amounts behind them.
  expect(rows.reduce((sum, { amount }) => sum + pesos(amount), 0)).toBe(pesos(sold));
  // With an order, the typed price that `rowsOf` adds is ignored in favour of `selling_subtotal`.
  expect(rowsOf(sale(more)).slice(-last.length)).toEqual(last);
});

// A fee of 10% is below 7% + 8%, so both costs share one row with the 150 that the seller doesn't
// get.
test('if a campaign lowers the fee below payment costs and taxes, the commission is 0', () => {
  expect(rowsOf({ zofCommissions: 10, ...sale({ selling_total: 1350 }) })).toEqual([
    'Medios de pago e impuestos: 10% 150',
    'Percepción de IVA (RG5319)*: - -',
    'Comisión ZOF: 0% 0',
    'PARA VOS: 90% 1.350',
  ]);
});

test('a cancelled or undelivered sale earns nothing', () => {
  const earnedWith = (status: string) => sellerEarnings({ status, selling_total: 800 } as OrderRecord);
  expect(
    ['STATUS_CANCELLED_BY_REFUND', 'STATUS_CANCELLED_BY_BUYER', 'STATUS_COMPLETED_UNDELIVERED'].map(
      earnedWith,
    ),
  ).toEqual([0, 0, 0]);
  // The same total does count once the order is delivered, so the zeros above come from the
  // status.
  expect(earnedWith('STATUS_COMPLETED_DELIVERED')).toBe(800);
});

test('a summary leaves out amounts of 0, and shows a seller only her own discounts', () => {
  const order = {
    total_products_original_price: 3000,
    total_shippings_price: 0,
    credit_used: 200.5,
    change_allowed: false,
    discount: { entity: 'Campaign', type: 'x' },
    total_products_discount: 500,
    total_products_original_price_penalty: 1000,
  };
  // `more` replaces fields of the order for one call, while buyer and seller otherwise read the
  // same data.
  const texts = (isSeller: boolean, more = {}) =>
    [...paidLines({ ...order, ...more }, isSeller), ...reductionLines({ ...order, ...more }, isSeller)].map(
      ({ label, amount }) => `${label} ${amount}`,
    );
  expect(texts(false)).toEqual(['Total productos $3.000', 'Descuento $-500', 'Cambio $-1.000']);
  // The campaign's discount is missing here, since it isn't the seller's own.
  expect(texts(true)).toEqual(['Pedido $3.000', 'Cambio $-1.000']);
  expect(texts(false, { total_products_discount: 0 })).not.toContain('Descuento $-');
  expect(positiveMoney(-20)).toBe('$0');
});

// The return costs 8000 - 2500 = 5500 in the first case. A refund of 0 is ambiguous: with shipping
// at 8200, the cost has used up the whole 8000, and the line shows no more than that; with
// shipping at 5500, the money is still to come, so there are no lines.
test.each([
  ['took a part of it', 2500, ['Envío del cambio $-5.500', 'Te devolvimos $2.500']],
  ['was paid by the seller', 8000, ['Te devolvimos $8.000']],
  ['cost as much as the product', 0, ['Envío del cambio $-8.000', 'Te devolvimos $0'], 8200],
  ['is accepted, but the money has yet to come', 0, []],
])('what came back for a product of $8.000 if its return %s', (_, refund, lines, shipping = 5500) => {
  const order = { total_products_original_price_penalty: 8000, total_shippings_price: shipping };
  expect(refundLines(order, refund).map(({ label, amount }) => `${label} ${amount}`)).toEqual(lines);
});

// What is left is 3000 - 200.5 = 2799.5. It is listed only while the purchase waits for payment;
// the credit stays listed afterwards.
test('an unpaid purchase lists the account money that was used and what is left to pay', () => {
  const order = { buying_total: 3000, credit_used: 200.5, change_allowed: false } as const;
  const credit = { label: 'Crédito en cuenta de cambios', amount: '$-200,50' };
  const left = { label: 'FALTA PAGAR', amount: '$2.799,50', strong: true };
  expect(creditLines({ ...order, status: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN' })).toEqual([credit, left]);
  expect(creditLines({ ...order, status: 'STATUS_SENDING' })).toEqual([credit]);
});
