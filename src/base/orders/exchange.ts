import type { PickedFile } from '~/platform/file.types';
import type { ChangeMotive, OrderRecord } from '../records/order';
import { isOfficePickup, returnShipment } from './shipments';

/** A bought product that the buyer wants to send back. */
export interface ProductToChange {
  /** Of the item in the order. */
  id: number;
  motive: ChangeMotive;
  comment?: string;
  images?: { original: string; edited?: string | null }[];
}

/** Of each product. */
export const MOST_PHOTOS = 6;

/** Then the seller pays for the way back, once the staff have seen photos of it. */
export const blamesSeller = (motive: string | null | undefined): boolean =>
  motive === 'BAD_PRODUCT' || motive === 'WRONG_PRODUCT';

/** What was free in it travels back with everything else. */
export const hasFreeItems = ({ discount }: Pick<OrderRecord, 'discount'>): boolean =>
  discount?.type === 'TWO_FOR_ONE' || discount?.type === 'THREE_FOR_TWO';

/** How far an exchange has come that was asked for, and what its buyer can do. */
export function exchangeSteps(order: OrderRecord) {
  const { status, change_status: change, products } = order;
  const back = returnShipment(order);
  const bringsItHerself = isOfficePickup(order);
  const needsStaff =
    !bringsItHerself &&
    products.some((item) => blamesSeller(item.change_motive) && item.change_user_comments != null);
  return {
    awaitsStaff: status === 'STATUS_CHANGE_REQUESTED' && needsStaff && !change?.verified,
    /** The branch is still to be chosen. */
    lacksLabel: needsStaff && !!change?.verified && !back,
    hasLabel: bringsItHerself || !!back,
    canWithdraw: !back || back.status === 'STATUS_IDLE',
  };
}

/** The parts of an exchange request, in their order: the server shares the photos out by each product's count. */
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
