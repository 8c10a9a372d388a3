import type { ProductRecord } from '~/base/records/product';

/**
 * Whether the user can ask about a product. It has to be on sale or reserved. The seller has no field here, because she
 * replies in `MessageThreadScreen`.
 */
export const takesComments = ({ status, user }: ProductRecord, viewer: number | null): boolean =>
  (status === 'STATUS_LIVE' || status === 'STATUS_RESERVED') && user.id !== viewer;
