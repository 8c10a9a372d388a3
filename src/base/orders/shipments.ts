import type { OrderRecord } from '../records/order';
import type { OrderShippingRecord } from '../records/shipping';

type Shipped = Pick<OrderRecord, 'shippings'>;

/** The shipment to the buyer. */
export const ownShipment = ({ shippings }: Shipped): OrderShippingRecord | undefined => shippings.at(-1);

/**
 * The return shipment of an exchange. Undefined until the buyer has chosen the branch where she hands it in.
 */
export const returnShipment = ({ shippings }: Shipped): OrderShippingRecord | undefined =>
  shippings.length > 1 ? shippings[0] : undefined;

/** Whether the buyer collects the order at an office. She also brings an exchange there herself. */
export const isOfficePickup = (order: Shipped): boolean => ownShipment(order)?.carrier?.name === 'OFFICE';
