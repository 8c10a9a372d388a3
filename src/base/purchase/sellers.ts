import { roundCents } from '../money';
import type { ProductRecord, SellerSummary } from '../records/product';
import { bySeller } from './promotions';

/** One seller's share of a purchase. */
export interface SellerCheckoutGroup {
  sellerId: number;
  type?: string | null;
  /** By their ids. */
  products: number[];
  /** The sum of their selling prices. */
  totalsBySeller: number;
}

/** What is bought, and from whom. */
export interface Purchase {
  completeProducts: ProductRecord[];
  productsBySellers: SellerCheckoutGroup[];
}

/** The products of VIPs and celebrities travel together. */
export const travelsTogether = ({ type }: { type?: string | null }): boolean =>
  type === 'ROLE_VIP' || type === 'ROLE_CELEBRITY';

/** What is sent in one parcel, or in those of VIPs and celebrities together. */
export interface Shipment {
  /** Whose parcel it is; the first one's where there are several. */
  sellerId: number;
  together: boolean;
  /** By their ids. */
  products: number[];
}

/** `sellerId` is one of those whose shipment is chosen apart. */
export function shipmentOf(sellerId: number, groups: SellerCheckoutGroup[]): Shipment {
  const own = groups.filter((group) => group.sellerId === sellerId);
  const together = own.some(travelsTogether);
  const sent = together ? groups.filter(travelsTogether) : own;
  return { sellerId, together, products: sent.flatMap(({ products }) => products) };
}

const sum = (amounts: number[]) => roundCents(amounts.reduce((total, amount) => total + amount, 0));

/** All that a checkout begins with. */
export function purchaseOf(completeProducts: ProductRecord[]): Purchase & {
  /** The seller of each product: one may come several times. */
  allSellers: SellerSummary[];
  /** Whose shipment is chosen apart, ascending; the first VIP or celebrity stands for all of them. */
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
    total: sum(completeProducts.map(({ final_price }) => final_price)),
  };
}
