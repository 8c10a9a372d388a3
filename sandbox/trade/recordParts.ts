/*
 * Turns the parts of an order from the data model into the records that the app reads. Each
 * function takes one part (an item, shipment, payment, discount or list of promotions) and builds
 * a new object with the field names of the record. They share no state, so they can be called in
 * any order. An absent date passes through `when` as null.
 */
import type { PaymentRecord } from '~/base/records/checkout';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import type { OrderShippingRecord } from '~/base/records/shipping';
import { stamp } from '../core/clock';
import type { Item, Order, Payment, Shipment } from '../data/model';
import { productMedia } from '../data/photos';
import { titleOf } from '../data/products';
import { paidFor } from './totals';

export const when = (moment: Date | null) => moment && stamp(moment);

/**
 * The buying price is the price less the reduction: 1000 with a reduction of 200 gives 800.
 * Without an exchange `change_requested` is false, and the other change fields are null rather
 * than undefined, which JSON would leave out.
 */
export const itemRecord = (item: Item): OrderItem => {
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

/**
 * `delivered_date` is the moment when the parcel was handed in, not when the buyer got it: that is
 * `received_date`. Tracking 123456789012 gives the `ref_id` E123456789012, and without tracking
 * both are null.
 */
export const shippingRecord = (shipment: Shipment): OrderShippingRecord => ({
  carrier: shipment.carrier,
  status: shipment.status,
  ref_id: shipment.tracking && `E${shipment.tracking}`,
  tn: shipment.tracking,
  delivered_date: when(shipment.handedIn),
  received_date: when(shipment.received),
  origin_shipping_address: shipment.from && { store: { display_name: shipment.from.display_name } },
  destination_shipping_address: shipment.to,
});

export const paymentRecord = (payment: Payment): PaymentRecord => ({
  type: payment.type,
  method: payment.method,
  status: payment.status,
  preference_id: payment.preference,
  ref_id: payment.reference,
  ref_url: payment.page,
  rejection_reason: payment.rejection,
});

/**
 * A promotion with a free product comes before a discount, because the app has to know it for an exchange:
 * the free product has to be sent back too.
 */
export function discountOf({ promotions, purchase: { discount } }: Order): OrderRecord['discount'] {
  // Promotions of other types don't count here, so such an order still reports its discount.
  const gift = promotions.find(({ type }) => type === 'TWO_FOR_ONE' || type === 'THREE_FOR_TWO');
  if (gift) return { entity: 'Promotion', type: gift.type };
  // A discount without a code is a campaign. No discount stays as it is.
  return discount && { entity: 'Discount', type: discount.code ? 'CODE' : 'CAMPAIGN' };
}

export const promotionTotals = (promotions: Order['promotions']) =>
  promotions.map(({ type, seller, amount }) => ({ promotion: type, user: seller.username, amount }));
