import type { BrandRecord, CategoryNode, SizeRecord, TagRecord } from '~/base/records/catalogue';
import { family } from '../core/family';

/** The brands, sizes and tags that products of one kind can have. */
export interface BrandsAndSizes {
  brands: BrandRecord[];
  sizes: SizeRecord[];
  tags: TagRecord[];
}

export const retrieveCategories = family<{ struct: CategoryNode[] }>()(
  'CATEGORIES_RETRIEVE_REQUESTED',
  'CATEGORIES_RETRIEVE_SUCCESSFULL',
  'CATEGORIES_RETRIEVE_ERRORED',
);
/** `of` is the id of the kind of product, a `SubSubCategoryNode`. */
export const getBrandsAndSizes = family<{ brandsAndSizes: BrandsAndSizes; of: string }>()(
  'BRANDS_SIZES_RETRIEVE_REQUESTED',
  'BRANDS_SIZES_RETRIEVE_SUCCESSFULL',
  'BRANDS_SIZES_RETRIEVE_ERRORED',
);
