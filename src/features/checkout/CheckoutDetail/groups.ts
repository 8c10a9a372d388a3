import { bySeller, subtotalOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';

/** One closet of the cart. */
export interface CartSellerGroup {
  userId: number;
  /** The products, in the order of the cart. */
  products: ProductRecord[];
  /** Whether the buyer buys from this closet now. */
  checked: boolean;
  /** All VIPs and celebrities share one card. */
  isVip: boolean;
  /** The price of all products on the card, also of closets that aren't chosen. */
  cardTotal: number;
  opensCard: boolean;
  closesCard: boolean;
}

function cardOf(products: ProductRecord[], isVip: boolean): CartSellerGroup[] {
  const cardTotal = subtotalOf(products);
  return bySeller(products).map((own, i, closets) => ({
    userId: own[0]!.user.id,
    products: own,
    checked: true,
    isVip,
    cardTotal,
    opensCard: i === 0,
    closesCard: i === closets.length - 1,
  }));
}

/**
 * The closets in the order in which the cart shows them: first the VIPs and celebrities, then all others, both
 * sorted by the sellers' ids.
 */
export function groupsOf(cart: ProductRecord[]): CartSellerGroup[] {
  const isVip = ({ user }: ProductRecord) => hasRole(user, 'ROLE_VIP', 'ROLE_CELEBRITY');
  const others = bySeller(cart.filter((product) => !isVip(product)));
  return [...cardOf(cart.filter(isVip), true), ...others.flatMap((closet) => cardOf(closet, false))];
}
