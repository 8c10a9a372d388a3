import { brandService } from '~/state/brand/service';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { sizeService } from '~/state/size/service';

/**
 * Loads what users can choose from when they say what they like and wear. The functions are for `useAnswer`: they
 * resolve to undefined if the request fails.
 */
export const profileOptions = {
  categories: async () =>
    (await ask(catalogService.getCategoryHerarchy, (body) => list(body, 'id', 'name', 'sub_categories')))
      .body,
  sizes: async () => (await ask(sizeService.getUserSizes, (body) => list(body, 'id', 'name'))).body,
  brands: async () =>
    (
      await ask(
        () => brandService.getBrands(),
        (body) => list(body, 'id', 'name'),
      )
    ).body,
};
