import { brandService } from '~/state/brand/service';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { sizeService } from '~/state/size/service';

/** What users can like and wear, for `useAnswer`: a list, or nothing when it did not come. */
export const offered = {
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
