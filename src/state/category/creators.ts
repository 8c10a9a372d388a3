import { request, type Request } from '../core/request';
import * as f from './families';
import { catalogService } from './service';

export const retrieveCategories = (): Request =>
  request(f.retrieveCategories, {
    call: catalogService.getCategoryHerarchy,
    expect: 'any',
    done: ([...struct]) => ({ struct }),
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
