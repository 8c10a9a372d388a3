/*
 * Reports what the garments of supplier agreements sold for and how the money splits between
 * supplier and reseller. The monthly reports for resellers and the sales list for suppliers start
 * from the same walk over the reseller's orders, which keeps paid garments that weren't returned.
 * A garment is filed under the month of its payment, and that key drives the filters, the grouping
 * and the order of the monthly reports.
 */
import type {
  ResellerMonthSaleRecord,
  ResellerSaleDetailsRecord,
  SupplierSaleRecord,
} from '~/base/records/partner';
import { stamp } from '../core/clock';
import type { Item, Market, Member, Order, Relation } from '../data/model';
import { titleOf } from '../data/products';
import { cents, sum } from '../trade/amounts';
import { saleState } from '../trade/money';
import { isCancelled, paidFor, supplierShare } from '../trade/totals';
import { relationsOf } from './relations';

interface Sold {
  order: Order;
  item: Item;
  /** The month of the payment, such as "2026-03". */
  month: string;
}

/** The garments of an agreement that were paid and not given back, newest first. */
function soldUnder(relation: Relation): Sold[] {
  // One order can hold garments of several agreements or of none, so items are matched by the
  // agreement on their product. Unpaid and cancelled orders give nothing.
  return relation.reseller.user.sales.flatMap((order) => {
    const { accredited } = order.purchase;
    if (!accredited || isCancelled(order)) return [];
    const items = order.items.filter(
      ({ product, picked, returned }) => product.relation === relation && picked && !returned,
    );
    return items.map((item) => ({ order, item, month: stamp(accredited).slice(0, 7) }));
  });
}

/** What is left for the reseller after the marketplace's commission and the supplier's share. */
function resellerShare({ item, order }: Sold): number {
  // The commission is a percentage, read from the part of the order that belongs to the product's
  // seller, or 0 if there is none. For a garment paid at 1000, a commission of 20 and a supplier
  // share of 400, the reseller keeps 1000 * 0.8 - 400 = 400.
  const { commission = 0 } = order.sales.find(({ seller }) => seller === item.product.seller) ?? {};
  return cents(paidFor(item) * (1 - commission / 100) - supplierShare(item));
}

/** One row for each agreement and month, the newest month first. */
export function salesByMonth(
  market: Market,
  member: Member,
  wanted: { month?: string; year?: string; supplier?: number },
): ResellerMonthSaleRecord[] {
  // Matches text, so the month needs two digits: "03" finds "2026-03", "3" doesn't.
  const fits = ({ month }: Sold) =>
    (!wanted.year || month.startsWith(wanted.year)) && (!wanted.month || month.endsWith(`-${wanted.month}`));
  const relations = relationsOf(market, member).filter(
    ({ reseller, supplier }) => reseller === member && (!wanted.supplier || supplier.id === wanted.supplier),
  );
  const rows = relations.flatMap((relation) => {
    const all = soldUnder(relation).filter(fits);
    const months = [...new Set(all.map(({ month }) => month))];
    return months.map((key) => ({ key, relation, sold: all.filter(({ month }) => month === key) }));
  });
  // The year comes first in the key, so sorting it as text sorts by time.
  return rows
    .sort((a, b) => b.key.localeCompare(a.key))
    .map(({ key, relation, sold }) => ({
      month: Number(key.slice(5)),
      year: Number(key.slice(0, 4)),
      username: relation.supplier.user.username,
      total_sales: sum(sold.map(({ item }) => paidFor(item))),
      revenue_reseller: sum(sold.map(resellerShare)),
      relation: { id: relation.id },
    }));
}

export function salesOfMonth(relation: Relation, month: number, year: number): ResellerSaleDetailsRecord {
  // Pads the month, since "2026-3" would equal no key.
  const key = `${year}-${String(month).padStart(2, '0')}`;
  const products = soldUnder(relation)
    .filter((sold) => sold.month === key)
    .map((sold) => ({
      product_id: sold.item.product.id,
      title: titleOf(sold.item.product),
      revenue_supplier: supplierShare(sold.item),
      revenue_reseller: resellerShare(sold),
    }));
  const total = (name: 'revenue_supplier' | 'revenue_reseller') => sum(products.map((one) => one[name]));
  return {
    products,
    totals: { revenue_supplier: total('revenue_supplier'), revenue_reseller: total('revenue_reseller') },
  };
}

/**
 * Sorts by the purchase's creation because the agreements' sales are joined one after the other.
 * Finished agreements are included.
 */
export const suppliersSales = (market: Market, member: Member): SupplierSaleRecord[] =>
  relationsOf(market, member)
    .filter(({ supplier }) => supplier === member)
    .flatMap(soldUnder)
    .sort((a, b) => b.order.purchase.created.getTime() - a.order.purchase.created.getTime())
    .map(({ order, item }) => {
      const state = saleState(order);
      return {
        product_id: item.product.id,
        sku: item.product.sku ?? '',
        product_title: titleOf(item.product),
        supplier_share: supplierShare(item),
        order_id: order.id,
        financial_status: state === 'CREATED' ? 'PENDING' : state,
      };
    });
