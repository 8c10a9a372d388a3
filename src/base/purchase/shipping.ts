import { roundCents } from '../money';
import type { ShippingEstimateEntry } from '../records/shipping';
import type { ChosenPlace, ShippingKind } from './destinations';
import { hasFreeShippingPromo } from './freeShipping';
import { subtotalOf } from './promotions';
import { travelsTogether, type Purchase } from './sellers';

/** The destination that the buyer confirmed for one seller's products. */
export type SellerShippingChoice = ChosenPlace & {
  estimateInfo: ShippingEstimateEntry;
  /** The step of the checkout, from 0. */
  step: number;
};

interface Shipments {
  /** The checkout has one step for each of them. */
  sellersIds: number[];
  shippingList: SellerShippingChoice[];
}

/** A saved destination; `store` when it is a carrier's branch. */
interface Destination {
  id: number;
  store?: { shipping_carrier: { name: string } } | null;
}

interface EstimateRequest<Product> {
  shippingAddress: number;
  products: Product[];
}

/**
 * The requests for estimates: one for every chosen destination, except branches of carriers that the seller
 * doesn't use.
 */
export function getEstimatesByShippingMethods<Product>(
  products: Product[],
  chosen: Partial<Record<ShippingKind, Destination | null>>,
  carriersBySeller: Readonly<Record<string, readonly { name: string }[]>>,
  seller: string | number,
): EstimateRequest<Product>[] {
  const carriers = carriersBySeller[seller] ?? [];
  return Object.values(chosen)
    .filter((to) => to != null)
    .filter(({ store }) => !store || carriers.some(({ name }) => name === store.shipping_carrier.name))
    .map(({ id }) => ({ shippingAddress: id, products }));
}

/** The first step without a shipment that has a price. -1 if there is no such step. */
export const stepWithoutPrice = ({ sellersIds, shippingList }: Shipments): number =>
  sellersIds.findIndex(
    (_, step) => !shippingList.some((one) => one.step === step && one.estimateInfo.estimate.value != null),
  );

/** What a shipment and the products in it cost. */
export function sellerShippingTotal({ estimateInfo }: SellerShippingChoice, purchase: Purchase): number {
  const { seller, estimate } = estimateInfo;
  const products = purchase.completeProducts.filter(({ user }) =>
    travelsTogether(seller) ? travelsTogether(user) : user.id === seller.id,
  );
  const shipping = hasFreeShippingPromo(estimateInfo, purchase) ? 0 : (estimate.value ?? 0);
  return roundCents(subtotalOf(products) + shipping);
}
