import { roundCents, roundCurrency } from '../money';
import type { OrderRecord } from '../records/order';
import { terms } from '../terms';
import { returnCost } from './summary';

export interface BreakdownRow {
  detail: string;
  percentage: string;
  amount: string;
  /** What the seller gets. */
  isHers?: boolean;
}

export interface BreakdownInput {
  /** As it is being typed, with "." between thousands. A sale knows for how much it was sold. */
  finalPrice?: string | number;
  /** The part of the price that the platform takes: payment costs and taxes are in it. All parts are percentages. */
  zofCommissions: number;
  paymentMethods?: number;
  taxes?: number;
  /** A part of it goes to who supplied the garment. */
  hasResellerSku?: boolean;
  /** A sale; without one it is a price. */
  orderDetail?: OrderRecord;
}

const whole = (amount: number) => Math.round(roundCents(amount));
const readPrice = (price: string | number) =>
  typeof price === 'number' ? price : Number(price.replace(/\D/g, ''));

/** The VAT that the state withholds from a sale. */
function withheldFrom(order: OrderRecord | undefined, sold: number) {
  const record = order?.financial_records?.find(({ type, value }) => type === 'Sale' && value < 0);
  const amount = Math.abs(record?.value ?? 0);
  return { amount, percentage: sold && (amount * 100) / sold };
}

const row = (detail: string, percentage: number | '', amount: number, isHers = false): BreakdownRow => ({
  detail,
  percentage: percentage === '' ? '' : `${percentage}%`,
  amount: roundCurrency(Math.max(0, amount)),
  isHers,
});
const none = (detail: string, percentage = '-'): BreakdownRow => ({ detail, percentage, amount: '-' });

/** Where the money of a sale goes, or would go: in whole pesos that add up. */
export function breakdown(input: BreakdownInput) {
  const { finalPrice = 0, paymentMethods = 7, taxes = 8, hasResellerSku, orderDetail: order } = input;
  const isFirstSale = order?.seller_discount?.type === 'FIX_COMMISSION';
  const fee = isFirstSale ? 0 : input.zofCommissions;
  const sold = order ? Math.max(0, order.selling_subtotal ?? 0) : readPrice(finalPrice);
  const withheld = withheldFrom(order, sold);
  const expected = hasResellerSku ? (sold * terms.suppliersPart) / 100 : 0;
  const suppliers = order ? (order.partners_selling_total ?? 0) : expected;
  const wayBack = order ? returnCost(order) : 0;
  const hers = (order?.selling_total ?? (sold * (100 - fee)) / 100 - withheld.amount - suppliers) - wayBack;

  // What the other parts leave is the platform's, so that no peso is lost between them.
  const left = whole(sold) - whole(withheld.amount) - whole(suppliers) - whole(wayBack) - whole(hers);
  const pay = whole((sold * paymentMethods) / 100);
  const taxed = whole((sold * taxes) / 100);
  const vat = withheld.amount
    ? row('Percepción de IVA (RG5319)*', withheld.percentage, withheld.amount)
    : none('Percepción de IVA (RG5319)*');
  let rows: BreakdownRow[];
  if (isFirstSale) {
    rows = [none('Comisión ZOF - Promo primera venta', '0%'), ...(withheld.amount ? [vat] : [])];
  } else if (fee < paymentMethods + taxes) {
    // A campaign took off more than the commission.
    rows = [row('Medios de pago e impuestos', fee, left), vat, row('Comisión ZOF', 0, 0)];
  } else {
    rows = [
      row('Medios de pago', paymentMethods, pay),
      row('Impuestos (IVA, IIBB, etc)', taxes, taxed),
      vat,
      row('Comisión ZOF', fee - paymentMethods - taxes, left - pay - taxed),
    ];
  }

  if (wayBack) rows.push(row('Envío del cambio', '', wayBack));
  const own = Math.max(0, (order?.non_partners_selling_total ?? 0) - wayBack);
  if (suppliers > 0 && own > 0) {
    rows.push(
      row('Para tus vendedores (ZAR EDU)', '', suppliers),
      row('PARA VOS (Venta ZAR EDU)', '', whole(hers) - whole(own), true),
      row('PARA VOS (Venta propia)', '', own, true),
    );
  } else {
    if (suppliers > 0) rows.push(row('PARA TU VENDEDOR', terms.suppliersPart, suppliers));
    const percentage = 100 - fee - withheld.percentage - (suppliers > 0 ? terms.suppliersPart : 0);
    rows.push(row('PARA VOS', wayBack ? '' : percentage, hers, true));
  }
  return { sold: roundCurrency(sold), withheld, rows };
}
