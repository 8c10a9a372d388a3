import type { ProductRecord } from '~/base/records/product';

// The best offer on a product is its first one.

/** It waits for the seller's answer. */
export const hasPendingOffer = ({ offers: [offer] }: ProductRecord): boolean =>
  offer?.status === 'STATUS_PENDING';

/** Its price was agreed with a buyer and holds for 48 hours. */
export const hasLiveOffer = ({ status, offers: [offer] }: ProductRecord): boolean =>
  status === 'STATUS_LIVE' && offer?.status === 'STATUS_LIVE';
