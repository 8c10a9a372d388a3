import { roundCents } from '../money';
import { agreedPrice } from '../offers';
import type { ProductRecord, SellerSummary } from '../records/product';
import { bySeller } from './promotions';

/** One seller's share of a purchase. */
export interface SellerCheckoutGroup {
  sellerId: number;
  type?: string | null;
  /** The ids of the products. */
  products: number[];
  /** The sum of the products' selling prices. */
  totalsBySeller: number;
}

/** The products of a purchase, and its sellers. */
export interface Purchase {
  completeProducts: ProductRecord[];
  productsBySellers: SellerCheckoutGroup[];
}

/** VIPs and celebrities send their products together. */
export const travelsTogether = ({ type }: { type?: string | null }): boolean =>
  type === 'ROLE_VIP' || type === 'ROLE_CELEBRITY';

/**
 * The products for which the buyer chooses one destination: those of one seller, or of all VIPs and
 * celebrities.
 */
export interface Shipment {
  /** The seller. If there are several, the first one. */
  sellerId: number;
  together: boolean;
  /** The ids of the products. */
  products: number[];
}

/** `sellerId` has to be one of the `sellersIds` that `purchaseOf` returns. */
export function shipmentOf(sellerId: number, groups: SellerCheckoutGroup[]): Shipment {
  const own = groups.filter((group) => group.sellerId === sellerId);
  const together = own.some(travelsTogether);
  const sent = together ? groups.filter(travelsTogether) : own;
  return { sellerId, together, products: sent.flatMap(({ products }) => products) };
}

const sum = (amounts: number[]) => roundCents(amounts.reduce((total, amount) => total + amount, 0));

/** The data with which a checkout starts. */
export function purchaseOf(completeProducts: ProductRecord[]): Purchase & {
  /** The seller of each product, so the same one may be there several times. */
  allSellers: SellerSummary[];
  /**
   * The sellers for whom the buyer chooses a destination, in ascending order. The first VIP or celebrity
   * stands for all of them.
   */
  sellersIds: number[];
  total: number;
} {
  const allSellers = completeProducts.map(({ user }) => user);
  const firstTogether = allSellers.find(travelsTogether)?.id;
  const productsBySellers = bySeller(completeProducts).map((products) => ({
    sellerId: products[0]!.user.id,
    type: products[0]!.user.type,
    products: products.map(({ id }) => id),
    totalsBySeller: sum(products.map(({ selling_price }) => selling_price)),
  }));
  const steps = productsBySellers.filter(
    (group) => !travelsTogether(group) || group.sellerId === firstTogether,
  );
  return {
    completeProducts,
    productsBySellers,
    allSellers,
    sellersIds: steps.map(({ sellerId }) => sellerId),
    total: sum(completeProducts.map((product) => agreedPrice(product))),
  };
}
