/** In the order in which every list of conditions shows them. */
export const conditionLabels = {
  CONDITION_NEW_WITH_TAG: 'Nuevo con etiqueta',
  CONDITION_NEW_WITHOUT_TAG: 'Nuevo sin etiqueta',
  CONDITION_LIKE_NEW: 'Como nuevo',
  CONDITION_USED: 'Usado',
};
export type ProductCondition = keyof typeof conditionLabels;

/** The name of the brand that stands for all brands that aren't listed. */
export const OTHER_BRAND = '-Otra-';

/** "Vestido Alma Sur", or "Vestido" if the brand isn't listed. */
export const productTitle = (kind: string, brand?: string): string =>
  !brand || brand === OTHER_BRAND ? kind : `${kind} ${brand}`;

/** The tabs of "Mis productos". */
export type MyProductsTab =
  | 'sellingProducts'
  | 'reservedProducts'
  | 'saleProducts'
  | 'pendingProducts'
  | 'rejectedProducts'
  | 'pausedProducts'
  | 'soldProducts';

export type ProductStatus =
  | 'STATUS_LIVE'
  | 'STATUS_RESERVED'
  | 'STATUS_PENDING_APPROVAL'
  | 'STATUS_PENDING_APPROVAL_EDITED'
  | 'STATUS_PENDING_APPROVAL_CORRECTED'
  | 'STATUS_PAUSED'
  | 'STATUS_VACATION'
  | 'STATUS_FINISHED'
  | 'STATUS_REJECTED'
  | 'STATUS_DELETED';
