import type { OrderRecord } from '../records/order';
import { breakdown, type BreakdownInput } from './commission';
import { atLeastNothing, creditLines, paidLines, reductionLines } from './summary';

const rowsOf = (input: Partial<BreakdownInput>) =>
  breakdown({ finalPrice: '1.500', zofCommissions: 20, ...input }).rows.map(
    ({ detail, percentage, amount }) => `${detail}: ${percentage} ${amount}`,
  );
const sale = (more: object) => ({ orderDetail: { selling_total: 1155, ...more } as OrderRecord });
const withheld = (value: number) => ({
  financial_records: [
    { type: 'Sale', value: 9 },
    { type: 'Sale', value },
  ],
});

test('a price that is being typed is split among all who take a part', () => {
  expect(rowsOf({})).toEqual([
    'Medios de pago: 7% 105',
    'Impuestos (IVA, IIBB, etc): 8% 120',
    'Percepción de IVA (RG5319)*: - -',
    'Comisión ZOF: 5% 75',
    'PARA VOS: 80% 1.200',
  ]);
  expect(rowsOf({ hasResellerSku: true }).slice(-2)).toEqual([
    'PARA TU VENDEDOR: 50% 750',
    'PARA VOS: 30% 450',
  ]);
  expect(breakdown({ finalPrice: '', zofCommissions: 20 }).sold).toBe('0');
});

test.each([
  [
    'VAT is withheld',
    withheld(-45),
    ['Percepción de IVA (RG5319)*: 3% 45', 'Comisión ZOF: 5% 75', 'PARA VOS: 77% 1.155'],
  ],
  [
    'a first sale',
    { seller_discount: { type: 'FIX_COMMISSION' } },
    ['Comisión ZOF - Promo primera venta: 0% -', 'PARA VOS: 100% 1.155'],
  ],
  [
    'a supplier has all',
    { partners_selling_total: 750 },
    ['PARA TU VENDEDOR: 50% 750', 'PARA VOS: 30% 1.155'],
  ],
  ['nothing is left', { selling_total: 0 }, ['PARA VOS: 80% 0']],
  [
    'suppliers have a part',
    { partners_selling_total: 300, non_partners_selling_total: 900 },
    [
      'Para tus vendedores (ZAR EDU):  300',
      'PARA VOS (Venta ZAR EDU):  255',
      'PARA VOS (Venta propia):  900',
    ],
  ],
])('a sale of which %s', (_, more, last) => {
  expect(rowsOf({ finalPrice: 1500, ...sale(more) }).slice(-last.length)).toEqual(last);
});

test('an amount with decimals stays what it is', () => {
  expect(breakdown({ finalPrice: 1500.5, zofCommissions: 20, ...sale({}) }).sold).toBe('1.501');
});

test('a summary has no line for nothing, and tells each side what concerns it', () => {
  const order = {
    total_products_original_price: 3000,
    total_shippings_price: 0,
    credit_used: 200.5,
    change_allowed: false,
    discount: { entity: 'Campaign', type: 'x' },
    total_products_discount: 500,
    total_products_original_price_penalty: 1000,
  };
  const texts = (isSeller: boolean, more = {}) =>
    [...paidLines({ ...order, ...more }, isSeller), ...reductionLines({ ...order, ...more }, isSeller)].map(
      ({ label, amount }) => `${label} ${amount}`,
    );
  expect(texts(false)).toEqual(['Total productos $3.000', 'Descuento $-500', 'Cambio $-1.000']);
  expect(texts(true)).toEqual(['Pedido $3.000', 'Cambio $-1.000']);
  expect(texts(false, { total_products_discount: 0 })).not.toContain('Descuento $-');
  expect(atLeastNothing(-20)).toBe('$0');
});

test('account money stands below the total, with what is left of it until that is paid', () => {
  const order = { buying_total: 3000, credit_used: 200.5, change_allowed: false } as const;
  const credit = { label: 'Crédito en cuenta de cambios', amount: '$-200,5' };
  const left = { label: 'FALTA PAGAR', amount: '$2.799,5', strong: true };
  expect(creditLines({ ...order, status: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN' })).toEqual([credit, left]);
  expect(creditLines({ ...order, status: 'STATUS_SENDING' })).toEqual([credit]);
});
