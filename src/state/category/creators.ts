import { items, list, lists } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { catalogService } from './service';

export const retrieveCategories = creator(f.retrieveCategories, () => ({
  call: catalogService.getCategoryHerarchy,
  expect: 'any',
  done: (body) => ({ struct: list(body, 'name', 'sub_categories') }),
}));

/** Of the last kind of product that was asked for. */
export const getBrandsAndSizes = creator(f.getBrandsAndSizes, (subSubCategoryId: string) => ({
  call: () => catalogService.getBrandsAndSizes(subSubCategoryId),
  expect: 'any',
  done: (body) => {
    const { brands, sizes, tags } = lists(body, 'brands', 'sizes', 'tags');
    const brandsAndSizes = {
      brands: items(brands, 'name'),
      sizes: items(sizes, 'name'),
      tags: items(tags, 'name', 'type'),
    };
    return { brandsAndSizes, of: subSubCategoryId };
  },
  list: { append: false },
}));
