import type { FreeShippingCampaign } from '../records/home';
import type { ProductRecord } from '../records/product';
import type { ShippingEstimateEntry } from '../records/shipping';
import { promoIsLive } from './promotions';
import type { Purchase } from './sellers';

/**
 * The sum from which the shipping is free. The server names the minimum, that of a closet in its promotion and those for
 * everybody in the campaigns; she has to spend one peso more.
 */
export const freeShippingFrom = (minimum: number | null | undefined): number => Number(minimum ?? 0) + 1;

/** All that the app says of free shipping. */
export const freeShippingTexts = {
  /** Where to, and the minimum, follow. */
  next: 'Envío gratis',
  reached: (where: string) => `WOW!\nYa tenés envío gratis ${where}.\n`,
  howToApply: 'Aplicá la promo antes de pagar.',
  allReached: '¡Felicitaciones! Ya tenés envío gratis.',
  /** The link to the article ends these two. */
  forBuyers:
    'Promo envío Gratis: Promoción válida solo para compras en este vestidor cuyo valores de los productos comprados superen el mínimo de compra establecido. consultar el mínimo de compra',
  forSellers:
    'Vas a ofrecer envío gratis en compras que superen el mínimo establecido. Consultar el mínimo de compra',
  article: '/hc/es/articles/360060660532-C%C3%B3mo-aplicar-una-promo-del-vestidor',
};

/** The seller's promotion pays the shipment, as long as it runs. */
export function hasFreeShippingPromo(
  estimate: ShippingEstimateEntry | null | undefined,
  { completeProducts, productsBySellers }: Purchase,
): boolean {
  const sellerId = estimate?.seller.id;
  const product = completeProducts.find(({ user }) => user.id === sellerId);
  const promotion = product?.user.promotion;
  const group = productsBySellers.find((one) => one.sellerId === sellerId);
  if (!group || promotion?.type !== 'FREE_SHIPPING' || !promoIsLive(product)) return false;
  const minimum = promotion.order_min_cost;
  return minimum == null || group.totalsBySeller > freeShippingFrom(minimum);
}

interface FreeShippingGoal {
  minimum: number;
  /** Where to: it ends the phrase "Envío gratis ...". */
  next: string;
  /** The same of what the card has reached already. */
  reached: string;
}

/** A card of the cart: one closet, or all VIPs together. */
interface Card {
  products: ProductRecord[];
  isVip: boolean;
  cardTotal: number;
}

/** What the card's total is measured by: the closet's own promotion, else the campaigns for everybody. */
export function freeShippingGoal(
  { products: [product], isVip, cardTotal }: Card,
  campaigns: FreeShippingCampaign[],
): FreeShippingGoal | undefined {
  const promotion = product?.user.promotion;
  if (promotion?.type === 'FREE_SHIPPING' && promoIsLive(product)) {
    const minimum = promotion.order_min_cost;
    if (minimum == null && isVip) return undefined;
    return { minimum: Number(minimum ?? 0), next: '', reached: '' };
  }
  const steps = campaigns
    .map(({ order_min_cost, description }) => ({ minimum: Number(order_min_cost), description }))
    .sort((a, b) => a.minimum - b.minimum);
  const passed = steps.filter(({ minimum }) => minimum < cardTotal);
  const next = steps[passed.length] ?? steps.at(-1);
  return next && { minimum: next.minimum, next: next.description, reached: passed.at(-1)?.description ?? '' };
}
