/*
 * Puts a filled-in product draft into the store, so that a test can go straight on to publishing
 * it. Brand, condition, size, colour and the id of the last category come from a product on sale,
 * so they are values that the server knows. Pictures, description and prices are made up.
 */
import type { CategoryNode, SubCategoryNode, SubSubCategoryNode } from '../base/records/catalogue';
import { productService } from '../state/product/service';
import * as sell from '../state/sell/creators';
import type { AppStore } from '../state/store';
import { bodyOf } from './answers';

/** A picture that can be uploaded. */
export const photo =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Fills in all steps of publishing a product, with the values of a product that is already on sale. */
export async function fillDraft({ dispatch }: AppStore) {
  const [like] = (await bodyOf(productService.getProducts('?pageSize=1'))).items;
  const { brand, color, condition, size, sub_sub_category: kind } = like!;
  // The fragment makes the second URI different while the picture stays the same.
  dispatch(sell.selectImagesForSelling([{ uri: photo }, { uri: `${photo}#2` }]));
  // The casts allow categories with only a few fields and empty lists of children.
  dispatch(sell.selectCategory({ name: 'Mujer', sub_categories: [] as SubCategoryNode[] } as CategoryNode));
  dispatch(
    sell.selectSubCategory({
      name: 'Ropa',
      sub_sub_categories: [] as SubSubCategoryNode[],
    } as SubCategoryNode),
  );
  dispatch(
    sell.selectSubSubCategory({ id: kind.id, name: kind.name, singular: 'Saco' } as SubSubCategoryNode),
  );
  dispatch(sell.selectBrand(brand));
  dispatch(sell.selectCondition(condition));
  dispatch(sell.selectSize(size));
  dispatch(sell.setColor(color!));
  dispatch(sell.setDescription('Sin uso'));
  dispatch(sell.setPrices('9000', '7000'));
  dispatch(sell.setStock(0));
}
