import type { PickedFile } from '~/platform/file.types';
import type { ChangeMotive } from '../records/order';

/** A bought product that the buyer wants to send back. */
export interface ProductToChange {
  /** Of the item in the order. */
  id: number;
  motive: ChangeMotive;
  comment?: string;
  images?: { original: string; edited?: string | null }[];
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
