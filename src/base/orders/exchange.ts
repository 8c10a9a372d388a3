import type { PickedFile } from '~/platform/file.types';
import type { ChangeMotive, OrderRecord } from '../records/order';
import { isOfficePickup, returnShipment } from './shipments';

/** A bought product that the buyer wants to send back. */
export interface ProductToChange {
  /** The id of the item in the order. */
  id: number;
  motive: ChangeMotive;
  comment?: string;
  images?: { original: string; edited?: string | null }[];
}

/** The most photos that a product may have. */
export const MOST_EXCHANGE_PHOTOS = 6;

/** Whether it is the seller's fault. She then pays for the return, once the staff have checked the photos. */
export const blamesSeller = (motive: string | null | undefined): boolean =>
  motive === 'BAD_PRODUCT' || motive === 'WRONG_PRODUCT';

/** Whether the order has free products. They have to be returned together with all others. */
export const hasFreeItems = ({ discount }: Pick<OrderRecord, 'discount'>): boolean =>
  discount?.type === 'TWO_FOR_ONE' || discount?.type === 'THREE_FOR_TWO';

/** Whether an exchange is open. The status may also say that the staff have verified it. */
export const isExchange = ({ status = '' }: { status?: string }): boolean =>
  status.startsWith('STATUS_CHANGE_REQUESTED');

/** Whether the order is over and was delivered. The status may also say what became of its exchange. */
export const isCompleted = ({ status = '' }: { status?: string }): boolean =>
  status.startsWith('STATUS_COMPLETED_DELIVERED');

/** The state of a requested exchange, and what the buyer can do. */
export function exchangeSteps(order: OrderRecord) {
  const { change_status: change, products } = order;
  const back = returnShipment(order);
  const bringsItHerself = isOfficePickup(order);
  const needsStaff =
    !bringsItHerself &&
    products.some((item) => blamesSeller(item.change_motive) && item.change_user_comments != null);
  return {
    awaitsStaff: isExchange(order) && needsStaff && !change?.verified,
    /** The buyer still has to choose the branch where she hands the parcel in. */
    lacksLabel: needsStaff && !!change?.verified && !back,
    hasLabel: bringsItHerself || !!back,
    canWithdraw: !back || back.status === 'STATUS_IDLE',
  };
}

/**
 * The parts of the form that requests an exchange. Their order matters, because the server assigns the photos
 * to the products by each one's `image_count`.
 */
export function exchangeForm(products: ProductToChange[]): [part: string, value: string | PickedFile][] {
  const texts = products.map(({ id, motive, images = [], comment = '' }) =>
    JSON.stringify({ id, motive, image_count: images.length, comment }),
  );
  const photos = products.flatMap(({ images = [] }) => images);
  return [
    ...texts.map((text): [string, string] => ['purchased_product[]', text]),
    ...photos.map(({ original, edited }, index): [string, PickedFile] => [
      'files[]',
      { uri: edited || original, type: 'image/jpeg', name: `purchased_product_image-${index}.jpg` },
    ]),
  ];
}
