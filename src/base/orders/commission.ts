import { formatCurrency, roundCents, roundCurrency } from '../money';
import type { OrderRecord } from '../records/order';
import { terms } from '../terms';
import { returnCost } from './summary';

export interface BreakdownRow {
  detail: string;
  percentage: string;
  amount: string;
  /** Whether the seller gets this amount. */
  isHers?: boolean;
}

export interface BreakdownInput {
  /**
   * A price as it is typed, with "." between thousands. Not needed with `orderDetail`, which has the price.
   */
  finalPrice?: string | number;
  /**
   * The percentage of the price that the marketplace keeps, including payment costs and taxes. The next two
   * are percentages too.
   */
  zofCommissions: number;
  paymentMethods?: number;
  taxes?: number;
  /** Whether the garment belongs to a supplier, who then gets a part of the price. */
  hasResellerSku?: boolean;
  /** The sale to explain. Without it, the breakdown is for a price that the seller is choosing. */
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
  percentage: percentage === '' ? '' : `${formatCurrency(percentage)}%`,
  amount: roundCurrency(Math.max(0, amount)),
  isHers,
});
const none = (detail: string, percentage = '-'): BreakdownRow => ({ detail, percentage, amount: '-' });

/** Splits the price among all who get a part of it, in whole pesos that add up. */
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

  // The marketplace gets what the other parts leave, so that no peso is lost by rounding.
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
    // A campaign has lowered the fee so far that nothing is left for the commission.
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
