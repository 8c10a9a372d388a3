import type { CategoryNode } from '../../base/records/catalogue';
import { request, type Request } from '../core/request';
import * as f from './families';
import { catalogService } from './service';

/** The tree outlives the app: a page of text in its place would break every later start. */
function treeOf(body: CategoryNode[]): CategoryNode[] {
  if (!Array.isArray(body)) throw new TypeError('no category tree');
  return body;
}

export const retrieveCategories = (): Request =>
  request(f.retrieveCategories, {
    call: catalogService.getCategoryHerarchy,
    expect: 'any',
    done: (body) => ({ struct: treeOf(body) }),
  });

/** Of the last kind of product that was asked for. */
export const getBrandsAndSizes = (subSubCategoryId: string): Request =>
  request(f.getBrandsAndSizes, {
    call: () => catalogService.getBrandsAndSizes(subSubCategoryId),
    expect: 'any',
    done: ({ brands: [...brands], sizes: [...sizes], tags: [...tags] }) => ({
      brandsAndSizes: { brands, sizes, tags },
    }),
    list: { name: 'brands and sizes', append: false },
  });
