import type { OrderRecord } from '../records/order';
import type { OrderShippingRecord } from '../records/shipping';

type Shipped = Pick<OrderRecord, 'shippings'>;

/** The way to the buyer. */
export const ownShipment = ({ shippings }: Shipped): OrderShippingRecord | undefined => shippings.at(-1);

/** The way back of an exchange, once the buyer has chosen where she hands it in. */
export const returnShipment = ({ shippings }: Shipped): OrderShippingRecord | undefined =>
  shippings.length > 1 ? shippings[0] : undefined;

/** She fetched it at the office, and takes an exchange there herself. */
export const isOfficePickup = (order: Shipped): boolean => ownShipment(order)?.carrier?.name === 'OFFICE';
