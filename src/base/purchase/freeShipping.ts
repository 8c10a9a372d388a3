import type { FreeShippingCampaign } from '../records/home';
import type { ProductRecord } from '../records/product';
import type { ShippingEstimateEntry } from '../records/shipping';
import { promotionOf } from './promotions';
import type { Purchase } from './sellers';

/**
 * The amount from which shipping is free: one peso more than the server's minimum. A closet's promotion has
 * its own minimum, and so has each campaign for everybody.
 */
export const freeShippingFrom = (minimum: number | null | undefined): number => Number(minimum ?? 0) + 1;

/**
 * All texts about free shipping. Two more places show the words: the badge on photos is a picture
 * (`assets/badges/promo-free-shipping.svg`), and the server sends the texts of the banners.
 */
export const freeShippingTexts = {
  /** The promotion's name. The cart shows it with a destination and the minimum, too. */
  name: 'Envío gratis',
  nameOnProduct: 'Envio Gratis',
  /** The promotion's name in the list from which a seller chooses one. */
  nameForSellers: 'Envio gratis',
  /** Shown instead of the price of a shipment that costs nothing. */
  price: 'Gratis',
  reached: (where: string) => `WOW!\nYa tenés envío gratis ${where}.\n`,
  howToApply: 'Aplicá la promo antes de pagar.',
  allReached: '¡Felicitaciones! Ya tenés envío gratis.',
  /** Both are followed by the link to the article. */
  forBuyers:
    'Promo envío Gratis: Promoción válida solo para compras en este vestidor cuyo valores de los productos comprados superen el mínimo de compra establecido. consultar el mínimo de compra',
  forSellers:
    'Vas a ofrecer envío gratis en compras que superen el mínimo establecido. Consultar el mínimo de compra',
  question: 'Cómo funciona el envío gratis?',
  article: '/hc/es/articles/360060660532-C%C3%B3mo-aplicar-una-promo-del-vestidor',
};

/** Whether the seller's promotion pays for this shipment. */
export function hasFreeShippingPromo(
  estimate: ShippingEstimateEntry | null | undefined,
  { completeProducts, productsBySellers }: Purchase,
): boolean {
  const sellerId = estimate?.seller.id;
  const product = completeProducts.find(({ user }) => user.id === sellerId);
  const promotion = product && promotionOf(product.user);
  const group = productsBySellers.find((one) => one.sellerId === sellerId);
  if (!group || promotion?.type !== 'FREE_SHIPPING') return false;
  const minimum = promotion.order_min_cost;
  return minimum == null || group.totalsBySeller > freeShippingFrom(minimum);
}

interface FreeShippingGoal {
  minimum: number;
  /** The destination, shown after `freeShippingTexts.name`. */
  next: string;
  /** The same for the highest minimum that the card has already reached. Empty if there is only one. */
  reached: string;
}

/** A card of the cart: one closet, or all VIPs together. */
interface Card {
  products: ProductRecord[];
  isVip: boolean;
  cardTotal: number;
}

/**
 * The minimum that the card's total has to exceed: that of the closet's own promotion, or else of the
 * campaigns for everybody.
 */
export function freeShippingGoal(
  { products: [product], isVip, cardTotal }: Card,
  campaigns: FreeShippingCampaign[],
): FreeShippingGoal | undefined {
  const promotion = product && promotionOf(product.user);
  if (promotion?.type === 'FREE_SHIPPING') {
    const minimum = promotion.order_min_cost;
    if (minimum == null && isVip) return undefined;
    return { minimum: Number(minimum ?? 0), next: '', reached: '' };
  }
  const steps = campaigns
    .map(({ order_min_cost, description }) => ({ minimum: Number(order_min_cost), description }))
    .sort((a, b) => a.minimum - b.minimum);
  const passed = steps.filter(({ minimum }) => minimum < cardTotal);
  const next = steps[passed.length] ?? steps.at(-1);
  const reached = (steps.length > 1 && passed.at(-1)?.description) || '';
  return next && { minimum: next.minimum, next: next.description, reached };
}
