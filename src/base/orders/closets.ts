import type { OrderRecord } from '../records/order';

/** Whose garments an order holds: more than one closet only where these send together. */
export const closetsOf = ({ sellers }: Pick<OrderRecord, 'sellers'>): string =>
  sellers.map(({ username }) => username).join(', ');
