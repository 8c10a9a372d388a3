/*
 * Maps each catalogue list to the path that it is read from. Nothing is checked or stored here:
 * the methods return the client's promise, and callers such as `readBrandsAndSizes` check the
 * body.
 */
import { address } from '~/base/address';
import type { CategoryNode, ColorRecord, TagRecord } from '~/base/records/catalogue';
import { ApiClient } from '../core/client';
import type { BrandsAndSizes } from './families';

/** The lists that fill filters, menus and forms. */
export const catalogService = {
  getCategoryHerarchy: () => ApiClient.get<CategoryNode[]>('/categories/tree'),
  getBrandsAndSizes: (subSubCategoryId: string) =>
    ApiClient.get<BrandsAndSizes>(address`/subsubcategories/${subSubCategoryId}`),
  getTags: () => ApiClient.get<TagRecord[]>('/tags'),
  getColors: () => ApiClient.get<ColorRecord[]>('/colors'),
};
