import { promoIsLive } from '~/base/purchase/promotions';
import type { FreeShippingCampaign } from '~/base/records/home';
import type { CartSellerGroup } from '../groups';

export interface FreeShippingGoal {
  /** The shipping is free from one peso more on. */
  minimum: number;
  /** Where to: it ends the phrase "Envío gratis ...". */
  next: string;
  /** The same of what the card has reached already. */
  reached: string;
}

/** What the card's total is measured by: the closet's own promotion, else the campaigns for everybody. */
export function freeShippingGoal(
  { products: [product], isVip, cardTotal }: Pick<CartSellerGroup, 'products' | 'isVip' | 'cardTotal'>,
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
