import { roundCurrency } from '../money';
import type { OrderRecord } from '../records/order';

export interface BreakdownRow {
  detail: string;
  percentage: string;
  amount: string;
  /** What the seller gets. */
  isHers?: boolean;
}

export interface BreakdownInput {
  /** As it is being typed, with "." between thousands, or an order's amount. */
  finalPrice: string | number;
  /** The part of the price that the platform takes: payment costs and taxes are in it. All parts are percentages. */
  zofCommissions: number;
  paymentMethods?: number;
  taxes?: number;
  /** Half of it goes to who supplied the garment. */
  hasResellerSku?: boolean;
  /** A sale; without one it is a price. */
  orderDetail?: OrderRecord;
}

/** The VAT that the state withholds from a sale. */
function withheldFrom(order: OrderRecord | undefined, price: number) {
  const record = order?.financial_records?.find(({ type, value }) => type === 'Sale' && value < 0);
  const amount = Math.abs(record?.value ?? 0);
  return { amount, percentage: price && (amount * 100) / price };
}

/** Where the money of a sale goes, or would go. */
export function breakdown(input: BreakdownInput) {
  const {
    finalPrice,
    zofCommissions,
    paymentMethods = 7,
    taxes = 8,
    hasResellerSku,
    orderDetail: order,
  } = input;
  const price = typeof finalPrice === 'number' ? finalPrice : Number(finalPrice.replace(/\D/g, ''));
  const withheld = withheldFrom(order, price);
  const sold = roundCurrency(price - (order?.total_products_promotion ?? 0));
  const share = (percentage: number) => roundCurrency((price * percentage) / 100);
  const row = (detail: string, percentage: number | '', amount: string, isHers = false): BreakdownRow => ({
    detail,
    percentage: percentage === '' ? '' : `${percentage}%`,
    amount,
    isHers,
  });

  if (order?.seller_discount?.type === 'FIX_COMMISSION') {
    const rows = [
      row('Comisión ZOF - Promo primera venta', 0, '-'),
      row('PARA VOS', 100, roundCurrency(order.selling_total), true),
    ];
    return { sold, withheld, rows };
  }

  const suppliers = order?.partners_selling_total ?? 0;
  const own = order?.non_partners_selling_total ?? 0;
  const hasSupplier = hasResellerSku || suppliers > 0;
  const commission = zofCommissions - paymentMethods - taxes;
  const rows = [
    row('Medios de pago', paymentMethods, share(paymentMethods)),
    row('Impuestos (IVA, IIBB, etc)', taxes, share(taxes)),
    withheld.amount
      ? row('Percepción de IVA (RG5319)*', withheld.percentage, String(withheld.amount))
      : { detail: 'Percepción de IVA (RG5319)*', percentage: '-', amount: '-' },
    row('Comisión ZOF', commission, share(commission)),
  ];
  if (suppliers > 0 && own > 0) {
    rows.push(
      row('Para tus vendedores (ZAR EDU)', '', roundCurrency(suppliers)),
      row('PARA VOS (Venta ZAR EDU)', '', roundCurrency((order?.selling_total ?? 0) - own), true),
      row('PARA VOS (Venta propia)', '', roundCurrency(own), true),
    );
    return { sold, withheld, rows };
  }
  if (hasSupplier) rows.push(row('PARA TU VENDEDOR', 50, share(50)));
  const hers = 100 - zofCommissions - (hasSupplier ? 50 : withheld.percentage);
  const expected =
    (price * (100 - zofCommissions)) / 100 - withheld.amount - (hasResellerSku ? price / 2 : 0);
  rows.push(row('PARA VOS', hers, roundCurrency(order?.selling_total ?? expected), true));
  return { sold, withheld, rows };
}
