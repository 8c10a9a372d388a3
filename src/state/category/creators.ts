import { sortedSizes } from '~/base/sizeOrder';
import { items, list, lists, type Raw } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import type { BrandsAndSizes } from './families';
import { catalogService } from './service';

/** Checks the response with the brands, sizes and tags for one kind of product, and sorts the sizes. */
export function readBrandsAndSizes(body: Raw<BrandsAndSizes>): BrandsAndSizes {
  const { brands, sizes, tags } = lists(body, 'brands', 'sizes', 'tags');
  return {
    brands: items(brands, 'name'),
    sizes: sortedSizes(items(sizes, 'name')),
    tags: items(tags, 'name', 'type'),
  };
}

export const retrieveCategories = creator(f.retrieveCategories, () => ({
  call: catalogService.getCategoryHerarchy,
  expect: 'any',
  done: (body) => ({ struct: list(body, 'name', 'sub_categories') }),
}));

/** If several of these requests run at the same time, only the response to the last one is stored. */
export const getBrandsAndSizes = creator(f.getBrandsAndSizes, (subSubCategoryId: string) => ({
  call: () => catalogService.getBrandsAndSizes(subSubCategoryId),
  expect: 'any',
  done: (body) => ({ brandsAndSizes: readBrandsAndSizes(body), of: subSubCategoryId }),
  list: { append: false },
}));
