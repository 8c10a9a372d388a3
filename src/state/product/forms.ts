import type { ProductCondition } from '~/base/labels/products';
import type { PickedFile } from '~/platform/file.types';
import type { FormParts } from '../core/form';

/** A new product, as the seller publishes it. */
export interface Listing {
  description: string;
  condition: ProductCondition;
  /** Both prices are texts of digits. */
  originalPrice: string;
  sellingPrice: string;
  stock: number;
  sku: string | null;
  subSubCategory: string | null;
  brand: number;
  size: number;
  tags: number[];
  color: number | null;
  images: { original: string; edited?: string | null }[];
  partnerRelation: number | null;
}

const jpeg = (uri: string, name: string): PickedFile => ({ uri, name, type: 'image/jpeg' });

/** The server accepts at most six photos. Only the first one is sent as it was edited. */
export const publishForm = ({ images: [main, ...others], ...listing }: Listing): FormParts => [
  ['mainImage', main && jpeg(main.edited || main.original, 'mainImage.jpg')],
  ...others
    .slice(0, 5)
    .map(({ original }, i): FormParts[0] => ['secondaryImage[]', jpeg(original, `secondaryImage-${i}.jpg`)]),
  ...Object.entries(listing).flatMap(([name, value]): FormParts =>
    Array.isArray(value) ? value.map((one) => [`${name}[]`, one]) : [[name, value]],
  ),
];

/**
 * The photos of a product in their new order, given by their URIs. All of them are uploaded, also those that the server
 * already has.
 */
export const imagesForm = (photos: string[], name = `${Date.now()}.jpg`): FormParts =>
  photos.slice(0, 6).map((uri, i) => [i ? `secondaryImage${i}` : 'mainImage', jpeg(uri, name)]);
