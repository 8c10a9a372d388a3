import type { ProductCondition } from '~/base/labels/products';
import { addFile } from '~/platform/file';
import type { PickedFile } from '~/platform/file.types';

/** The parts of an upload, in the order in which they are sent. One without a value is left out. */
export type Form = [part: string, value: string | number | PickedFile | null | undefined][];

/** What a seller puts on sale. */
export interface Listing {
  description: string;
  condition: ProductCondition;
  /** Digits, as the selling price. */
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
  partnerRelation: { id: number } | null;
}

const jpeg = (uri: string, name: string): PickedFile => ({ uri, name, type: 'image/jpeg' });

/** The server takes six photos. Only the first one is sent as it was edited. */
export const publishForm = ({ images: [main, ...others], ...listing }: Listing): Form => [
  ['mainImage', main && jpeg(main.edited || main.original, 'mainImage.jpg')],
  ...others
    .slice(0, 5)
    .map(({ original }, i): Form[0] => ['secondaryImage[]', jpeg(original, `secondaryImage-${i}.jpg`)]),
  ['description', listing.description],
  ['condition', listing.condition],
  ['originalPrice', listing.originalPrice],
  ['sellingPrice', listing.sellingPrice],
  ['stock', listing.stock],
  ['sku', listing.sku],
  ['subSubCategory', listing.subSubCategory],
  ['brand', listing.brand],
  ['size', listing.size],
  ...listing.tags.map((tag): Form[0] => ['tags[]', tag]),
  ['color', listing.color],
  ['partnerRelation', listing.partnerRelation?.id],
];

/** The photos of a product in their new order, by their addresses: what the server has already is sent again. */
export const imagesForm = (photos: string[], name = `${Date.now()}.jpg`): Form =>
  photos.slice(0, 6).map((uri, i) => [i ? `secondaryImage${i}` : 'mainImage', jpeg(uri, name)]);

export async function formData(form: Form): Promise<FormData> {
  const data = new FormData();
  // One after another, so that they keep their order.
  for (const [part, value] of form) {
    if (value && typeof value === 'object') await addFile(data, part, value);
    else if (value || value === 0) data.append(part, String(value));
  }
  return data;
}
