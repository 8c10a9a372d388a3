import dayjs from './dayjs';
import type { OfferRecord, ProductRecord } from './records/product';
import { terms } from './terms';

// The best offer on a product is its first one.

/**
 * Whether the time to answer an offer, or to buy at its price, isn't over. The server removes old offers, but
 * the list may have been loaded before that.
 */
export const isOfferOpen = ({ date_edited }: OfferRecord, at = Date.now()): boolean =>
  dayjs(date_edited).add(terms.hoursOfOffer, 'hours').isAfter(at);

type Offered = Pick<ProductRecord, 'status' | 'offers'>;
const isBestOf = ({ status, offers: [best] }: Offered, stage: OfferRecord['status']) =>
  status === 'STATUS_LIVE' && best?.status === stage && isOfferOpen(best);

/**
 * The fields of a product from which its price follows, unless a promotion changes it. Sometimes the server leaves out
 * an empty list of offers.
 */
export type Agreed = Pick<ProductRecord, 'selling_price' | 'final_price'> & Partial<Offered>;

/**
 * The price on which seller and buyers agree: that of an accepted offer until the offer ends, else the selling price.
 * What a buyer pays can be another one, because a promotion comes first: see `priceOf`.
 */
export function agreedPrice(
  { status, offers: [best] = [], final_price, selling_price }: Agreed,
  at?: number,
): number {
  const isOver = status === 'STATUS_LIVE' && best?.status === 'STATUS_LIVE' && !isOfferOpen(best, at);
  return isOver ? selling_price : final_price;
}

/** Whether an offer waits for the seller's answer. */
export const hasPendingOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_PENDING');

/** Whether the seller has accepted an offer, whose price now counts for everybody. */
export const hasLiveOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_LIVE');
