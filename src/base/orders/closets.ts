import type { OrderRecord } from '../records/order';

/** The closets whose products an order has. There are several only if these closets send together. */
export const closetsOf = ({ sellers }: Pick<OrderRecord, 'sellers'>): string =>
  sellers.map(({ username }) => username).join(', ');
