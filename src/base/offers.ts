import dayjs from './dayjs';
import type { OfferRecord, ProductRecord } from './records/product';
import { terms } from './terms';

// The best offer on a product is its first one.

/** The seller has some time to answer, and then the buyer as much to buy. A list may be older than that. */
export const isOfferOpen = ({ date_edited }: OfferRecord): boolean =>
  dayjs(date_edited).add(terms.hoursOfOffer, 'hours').isAfter(dayjs());

type Offered = Pick<ProductRecord, 'status' | 'offers'>;
const isBestOf = ({ status, offers: [best] }: Offered, stage: OfferRecord['status']) =>
  status === 'STATUS_LIVE' && best?.status === stage && isOfferOpen(best);

/** What a product costs: an agreed price ends with its offer. */
export function priceOf({ status, offers: [best], final_price, selling_price }: ProductRecord): number {
  const isOver = status === 'STATUS_LIVE' && best?.status === 'STATUS_LIVE' && !isOfferOpen(best);
  return isOver ? selling_price : final_price;
}

/** It waits for the seller's answer. */
export const hasPendingOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_PENDING');

/** Its price was agreed with a buyer. */
export const hasLiveOffer = (product: Offered): boolean => isBestOf(product, 'STATUS_LIVE');
