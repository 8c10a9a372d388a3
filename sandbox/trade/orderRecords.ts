import type { PaymentRecord } from '~/base/records/checkout';
import type { BuyerSide, OrderGroupRecord, OrderItem, OrderRecord, SellerSide } from '~/base/records/order';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { stamp } from '../core/clock';
import type { Item, Order, Payment, Purchase, Sale, Shipment, User } from '../data/model';
import { productMedia } from '../data/photos';
import { reviewRecord } from '../data/productRecords';
import { titleOf } from '../data/products';
import { kindOf, personRecord } from '../data/records';
import { sum } from './amounts';
import { mayExchange } from './exchanges';
import { saleState, valueOf } from './money';
import { creditUsed, isCancelled, paidFor, proceedsOf, statusOf, totalsOf } from './totals';

const when = (moment: Date | null) => moment && stamp(moment);

const itemRecord = (item: Item): OrderItem => {
  const { product, exchange, republishedAs } = item;
  return {
    id: item.id,
    product: {
      id: product.id,
      title: titleOf(product),
      main_image: product.photos[0] ? productMedia(product.photos[0]) : null,
      size: { id: product.size.id, name: product.size.name },
      sku: product.sku,
      status: product.status,
    },
    original_price: item.price,
    discounted_from_promotion: item.reduction,
    buying_price: paidFor(item),
    picking: item.picked,
    change_requested: !!exchange,
    change_has_punishment: exchange?.punished ?? null,
    change_comments: exchange?.remark ?? null,
    change_motive: exchange?.motive ?? null,
    change_user_comments: exchange?.comment ?? null,
    republished_as: republishedAs && { id: republishedAs.id },
  };
};

const shippingRecord = (shipment: Shipment): OrderShippingRecord => ({
  carrier: shipment.carrier,
  status: shipment.status,
  ref_id: shipment.tracking && `E${shipment.tracking}`,
  tn: shipment.tracking,
  delivered_date: when(shipment.handedIn),
  received_date: when(shipment.received),
  origin_shipping_address: shipment.from && { store: { display_name: shipment.from.display_name } },
  destination_shipping_address: shipment.to,
});

const paymentRecord = (payment: Payment): PaymentRecord => ({
  type: payment.type,
  method: payment.method,
  status: payment.status,
  preference_id: payment.preference,
  ref_id: payment.reference,
  ref_url: payment.page,
  rejection_reason: payment.rejection,
});

/** A promotion that gives something away goes before a code: an exchange has to know it. */
function discountOf({ promotions, purchase: { discount } }: Order): OrderRecord['discount'] {
  const gift = promotions.find(({ type }) => type === 'TWO_FOR_ONE' || type === 'THREE_FOR_TWO');
  if (gift) return { entity: 'Promotion', type: gift.type };
  return discount && { entity: 'Discount', type: discount.code ? 'CODE' : 'CAMPAIGN' };
}

const promotionTotals = (promotions: Order['promotions']) =>
  promotions.map(({ type, seller, amount }) => ({ promotion: type, user: seller.username, amount }));

/** The sums that a buyer reads, over one order or all of a purchase. */
function buyerTotals(orders: Order[]) {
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

/** As its buyer sees it; inside one of its orders it stands without them. */
export function purchaseRecord(purchase: Purchase, inside = false): OrderGroupRecord {
  const { id, orders, created, accredited, discount } = purchase;
  const ends = orders.flatMap(({ finalized }) => finalized ?? []);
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

function buyerSide(order: Order): BuyerSide {
  const { purchase } = order;
  return {
    ...buyerTotals([order]),
    // Inside a purchase an order stands without it.
    ...(!purchase.single && { purchase_order_group: purchaseRecord(purchase, true) }),
    financial_record_in: paymentOf(purchase),
  };
}

function sellerSide(order: Order, sale: Sale): SellerSide {
  const { seller, campaign } = sale;
  const { subtotal, total, tax, suppliers } = proceedsOf(order, sale);
  const state = saleState(order);
  const booked = seller.movements.filter((one) => one.order === order && !one.programme);
  const expected = [
    { type: 'Sale' as const, value: sum([total, tax]) },
    { type: 'Sale' as const, value: -tax },
  ];
  const records =
    state === 'CREATED' ? expected : booked.map((one) => ({ type: one.type, value: valueOf(one) }));
  const own = { ...order, items: order.items.filter(({ product }) => !product.supplier) };
  return {
    financial_records: records.filter(({ value }) => value).map((one) => ({ ...one, state })),
    seller_discount: campaign,
    selling_subtotal: subtotal,
    selling_total: total,
    ...(suppliers && {
      partners_selling_total: suppliers,
      non_partners_selling_total: own.items.length ? proceedsOf(own, sale).total : 0,
    }),
  };
}

/** As its buyer sees it, or one of its sellers: with her own products and sums alone. */
export function orderRecord(order: Order, viewer: User): OrderRecord {
  const { purchase, sales, exchange, shipments } = order;
  const sale = sales.find(({ seller }) => seller === viewer);
  const items = order.items.filter(({ product }) => !sale || product.seller === viewer);
  const promotions = order.promotions.filter(({ seller }) => !sale || seller === viewer);
  const own = sale && proceedsOf(order, sale);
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
        type: kindOf(seller),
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
    total_products_original_price: own?.products ?? 0,
    total_products_buying_price: own?.products ?? 0,
    total_free_shippings_promotions_price: own?.freeShipping ?? 0,
    total_products_promotion: own?.promotions ?? 0,
    total_products_original_price_penalty: own?.returned ?? 0,
    ...(sale ? sellerSide(order, sale) : buyerSide(order)),
  };
}
