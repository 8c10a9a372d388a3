/*
 * Turns orders and purchases into the records that buyers and sellers get to see. The viewer
 * decides the shape of an order's record: one of its sellers gets her own products and proceeds,
 * anyone else gets the buyer's sums. A purchase's record holds those of its orders, and an order's
 * record can hold that of its purchase, so the two functions call each other and `inside` ends the
 * circle. Sums and states are worked out anew on each call, and the orders themselves aren't
 * changed.
 */
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { stamp } from '../core/clock';
import type { Order, Purchase, Sale, User } from '../data/model';
import { reviewRecord } from '../data/productRecords';
import { closetTypeOf, personRecord } from '../data/records';
import { sum } from './amounts';
import { mayExchange } from './exchanges';
import { saleState, valueOf } from './money';
import { discountOf, itemRecord, paymentRecord, promotionTotals, shippingRecord, when } from './recordParts';
import { creditUsed, isCancelled, proceedsOf, statusOf, totalsOf } from './totals';

/** The sums that a buyer sees, for one order or for a whole purchase. */
function buyerTotals(orders: Order[]) {
  // Each order gives its own totals and `all` adds up one column of them, so a single order and a
  // whole purchase take the same path. Two orders with 300 and 200 to pay give a `buying_total` of
  // 500.
  const totals = orders.map(totalsOf);
  const all = (name: keyof (typeof totals)[number]) => sum(totals.map((one) => one[name]));
  return {
    total_products_original_price: all('products'),
    total_products_buying_price: all('products'),
    total_free_shippings_promotions_price: all('freeShipping'),
    total_products_promotion: all('promotions'),
    total_products_original_price_penalty: all('returned'),
    total_shippings_price: all('shipping'),
    total_shippings_original_price: all('shipping'),
    total_products_discount: all('discount'),
    total_discount: all('discount'),
    buying_total: all('toPay'),
    credit_used: sum(orders.map(creditUsed)),
  };
}

const paymentOf = ({ payment }: Purchase) => payment && paymentRecord(payment);

/**
 * A purchase as its buyer sees it. `inside` leaves out its orders, because it is then part of one of them.
 */
export function purchaseRecord(purchase: Purchase, inside = false): OrderGroupRecord {
  const { id, orders, created, accredited, discount } = purchase;
  // An order without an end adds nothing to this list, so its length equals the number of orders
  // only when all are finished. The purchase then ends with the latest of them: ends on the 3rd
  // and the 5th give the 5th, while one open order gives null. A purchase needs at least one order
  // here, because `reduce` throws on an empty array.
  const ends = orders.flatMap(({ finalized }) => finalized ?? []);
  // `reserve` gives all orders of a purchase the same checkpoint when they start to wait for the
  // payment, so the first one can speak for all.
  const isWaiting = statusOf(purchase) === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  return {
    id,
    status: statusOf(purchase),
    checkpoint: isWaiting ? when(orders[0]!.checkpoint) : null,
    date_created: stamp(created),
    date_accredited: when(accredited),
    date_finalized: ends.length === orders.length ? stamp(ends.reduce((a, b) => (a > b ? a : b))) : null,
    purchase_orders: inside ? [] : orders.map((order) => orderRecord(order, purchase.buyer)),
    total_purchase_orders: orders.length,
    financial_record_in: paymentOf(purchase),
    change_allowed: orders.every(mayExchange),
    discount: discount && discountOf(orders[0]!),
    totals_for_users_promotion: promotionTotals(orders.flatMap(({ promotions }) => promotions)),
    ...buyerTotals(orders),
  };
}

/**
 * The payment belongs to the purchase, so each of its orders shows the same one.
 */
const buyerSide = (order: Order) => ({
  ...buyerTotals([order]),
  ...(!order.purchase.single && { purchase_order_group: purchaseRecord(order.purchase, true) }),
  financial_record_in: paymentOf(order.purchase),
});

/** What an order has moved in the seller's account. */
const movedIn = ({ movements }: User, order: Order) =>
  movements
    .filter((one) => one.order === order && !one.programme)
    .map((one) => ({ type: one.type, value: valueOf(one) }));

/**
 * The movements of a sale in the seller's account. Until the parcel is handed in, those that are expected.
 */
function saleRecords(order: Order, { seller }: Sale, total: number, tax: number) {
  const state = saleState(order);
  const type = 'Sale' as const;
  // Gross sum and tax are separate entries, just as `payOut` books them later: a total of 900 with
  // a tax of 100 gives 1000 and -100.
  const expected = [sum([total, tax]), -tax].map((value) => ({ type, value }));
  const records = order.status === 'STATUS_ACCREDITED' ? expected : movedIn(seller, order);
  // Entries of zero are dropped, so a sale without tax shows no tax line. The state is that of the
  // sale, and the same for all its entries.
  return records.filter(({ value }) => value).map((one) => ({ ...one, state }));
}

/** The sums that a seller sees, for her own products only. */
function sellerSide(order: Order, sale: Sale) {
  const proceeds = proceedsOf(order, sale);
  // This is a copy with only the products that have no `relation`, so that `proceedsOf` can also
  // work out what the sale brings without the suppliers' garments. The order keeps its full list.
  const ownStock = { ...order, items: order.items.filter(({ product }) => !product.relation) };
  // The two partner sums appear only if suppliers earn something. If that share is 0, the spread
  // adds no fields at all.
  return {
    total_products_original_price: proceeds.products,
    total_products_buying_price: proceeds.products,
    total_free_shippings_promotions_price: proceeds.freeShipping,
    total_products_promotion: proceeds.promotions,
    total_products_original_price_penalty: proceeds.returned,
    financial_records: saleRecords(order, sale, proceeds.total, proceeds.tax),
    seller_discount: sale.campaign,
    selling_subtotal: proceeds.subtotal,
    selling_total: proceeds.total,
    ...(proceeds.suppliers && {
      partners_selling_total: proceeds.suppliers,
      non_partners_selling_total: ownStock.items.length ? proceedsOf(ownStock, sale).total : 0,
    }),
  };
}

/** An order as its buyer or one of its sellers sees it. A seller only gets her own products and sums. */
export function orderRecord(order: Order, viewer: User): OrderRecord {
  const { purchase, sales, exchange, shipments } = order;
  // This stays undefined for anyone who sells nothing in the order, and then the filters below let
  // everything through. Users are compared by identity, so `viewer` must be the same object that
  // the sale holds, not a copy.
  const sale = sales.find(({ seller }) => seller === viewer);
  const items = order.items.filter(({ product }) => !sale || product.seller === viewer);
  const promotions = order.promotions.filter(({ seller }) => !sale || seller === viewer);
  // Shipments, discount, exchange and review belong to the whole order and look the same to both
  // sides. Only products, sellers, promotions and the sums at the end depend on `sale`.
  return {
    id: order.id,
    status: order.status,
    checkpoint: isCancelled(order) ? null : when(order.checkpoint),
    date_created: stamp(purchase.created),
    date_accredited: when(purchase.accredited),
    date_finalized: when(order.finalized),
    buyer: personRecord(purchase.buyer),
    sellers: sales
      .filter((one) => !sale || one === sale)
      .map(({ seller, commission }) => ({
        ...personRecord(seller),
        type: closetTypeOf(seller),
        ...(sale && { zof_comission: commission }),
      })),
    products: items.map(itemRecord),
    shippings: shipments.map(shippingRecord),
    change_status: {
      requested: !!exchange,
      verified: !!exchange?.verified,
      punishment: !!exchange?.punished,
    },
    change_allowed: mayExchange(order),
    discount: discountOf(order),
    promotions: promotions.map(({ type }) => ({ type })),
    totals_for_users_promotion: promotionTotals(promotions),
    review: order.review && reviewRecord(order.review),
    comments: order.chat.length
      ? [{ seen_by_seller: order.seenBySeller, seen_by_buyer: order.seenByBuyer }]
      : [],
    ...(sale ? sellerSide(order, sale) : buyerSide(order)),
  };
}
