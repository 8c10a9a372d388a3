import type { ProductRecord } from '~/base/records/product';

/** One asks about what can be bought, now or soon. The seller answers elsewhere. */
export const takesComments = ({ status, user }: ProductRecord, viewer: number | null): boolean =>
  (status === 'STATUS_LIVE' || status === 'STATUS_RESERVED') && user.id !== viewer;
