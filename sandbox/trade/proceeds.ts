import type { Item, Order, User } from '../data/model';
import { share, sum } from './amounts';
import { book, newMoney } from './money';
import { paidFor, proceedsOf, supplierShare } from './totals';

/** How much each supplier earns with her garments in an order. */
function supplierShares({ items }: Order): Map<User, number> {
  const shares = new Map<User, number>();
  for (const item of items) {
    const supplier = item.product.relation?.supplier.user;
    if (supplier) shares.set(supplier, sum([shares.get(supplier) ?? 0, supplierShare(item)]));
  }
  return shares;
}

/**
 * Books the sellers' earnings. This happens when the parcel is handed in, so they see their money from then
 * on.
 */
export function payOut(order: Order, at: Date) {
  for (const sale of order.sales) {
    const { total, tax } = proceedsOf(order, sale);
    const money = newMoney('sale', order);
    if (total) book(sale.seller, [{ money, value: sum([total, tax]) }], { type: 'Sale', at, order });
    if (total && tax) book(sale.seller, [{ money, value: -tax }], { type: 'Sale', at, order });
  }
  for (const [supplier, value] of supplierShares(order)) {
    book(supplier, [{ money: newMoney('sale', order), value }], { type: 'Sale', at, order, programme: true });
  }
}

function fine(user: User, order: Order, value: number, at: Date, programme = false) {
  const money = user.money.find((one) => one.order === order) ?? newMoney('sale', order);
  if (value > 0) book(user, [{ money, value: -value }], { type: 'Sanction', at, order, programme });
}

/**
 * Undoes the sale of products that came back: the buyer gets what she paid for them, and the sellers lose
 * what they earned. The seller pays for the return shipping if it is her fault, otherwise the buyer does.
 */
export function undo(order: Order, items: Item[], wayBack: number, isSellersFault: boolean, at: Date) {
  const earned = order.sales.map((sale) => proceedsOf(order, sale).total);
  const supplied = supplierShares(order);
  for (const item of items) item.returned = true;

  const lost = order.sales.map((sale, i) => sum([earned[i]!, -proceedsOf(order, sale).total]));
  const fares = share(isSellersFault ? wayBack : 0, lost);
  for (const [i, { seller }] of order.sales.entries()) fine(seller, order, sum([lost[i]!, fares[i]!]), at);
  const left = supplierShares(order);
  for (const [supplier, value] of supplied)
    fine(supplier, order, sum([value, -left.get(supplier)!]), at, true);

  const refund = sum([...items.map(paidFor), isSellersFault ? 0 : -wayBack]);
  if (refund <= 0) return;
  book(order.purchase.buyer, [{ money: newMoney('exchange'), value: refund }], { type: 'Refund', at, order });
}
