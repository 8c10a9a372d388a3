import dayjs from './dayjs';
import type { OfferRecord, ProductRecord } from './records/product';
import { terms } from './terms';

// The best offer on a product is its first one.

/**
 * Whether the time to answer an offer, or to buy at its price, isn't over. The server removes old offers, but
 * the list may have been loaded before that.
 */
export const isOfferOpen = ({ date_edited }: OfferRecord): boolean =>
  dayjs(date_edited).add(terms.hoursOfOffer, 'hours').isAfter(dayjs());

type Offered = Pick<ProductRecord, 'status' | 'offers'>;
const isBestOf = ({ status, offers: [best] }: Offered, stage: OfferRecord['status']) =>
  status === 'STATUS_LIVE' && best?.status === stage && isOfferOpen(best);

/** What a product costs. The price of an accepted offer only counts until the offer ends. */
export function priceOf({ status, offers: [best], final_price, selling_price }: ProductRecord): number {
  const isOver = status === 'STATUS_LIVE' && best?.status === 'STATUS_LIVE' && !isOfferOpen(best);
  return isOver ? selling_price : final_price;
}

/** Whether an offer waits for the seller's answer. */
export const hasPendingOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_PENDING');

/** Whether the seller has accepted an offer, whose price now counts for everybody. */
export const hasLiveOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_LIVE');
