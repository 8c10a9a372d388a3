import type { ProductCondition } from '~/base/labels/products';
import type {
  BrandRecord,
  CategoryNode,
  ColorRecord,
  SizeRecord,
  SubCategoryNode,
  SubSubCategoryNode,
} from '~/base/records/catalogue';
import type { RelationSummary } from '~/base/records/partner';
import { getProductsTotal } from '../auth/accountCreators';
import { incrementCounter } from '../auth/accountFamilies';
import { record } from '../core/body';
import { creator } from '../core/request';
import type { Listing } from '../product/forms';
import { productService } from '../product/service';
import { appendProduct } from '../profile/ownProductCreators';
import type { MyProductsTab } from '../profile/tabs';
import type { AppState } from '../store';
import * as f from './families';
import { findArrived } from './findArrived';
import { sellPhoto, type AnyPhoto } from './photo';
import { emptyDraft, type SellDraft } from './state';

/** In place of those that the draft held. */
export const selectImagesForSelling = (photos: AnyPhoto[] = []) =>
  f.selectImages({ images: photos.map(sellPhoto) });
export const selectCategory = (category: CategoryNode) => f.selectCategory({ category });
export const selectSubCategory = (subcat: SubCategoryNode) => f.selectSubCategory({ subcat });
export const selectSubSubCategory = (subsubcat: SubSubCategoryNode) => f.selectSubSubCategory({ subsubcat });
export const selectBrand = (brand: BrandRecord) => f.selectBrand({ brand });
export const selectSize = (size: SizeRecord) => f.selectSize({ size });
export const selectCondition = (condition: ProductCondition) => f.selectCondition({ condition });
export const setDescription = (description: string) => f.setDescription({ description });
export const setPrices = (original: string, selling: string, sellingPriceForYou: number | string) =>
  f.setPrices({ original, selling, sellingPriceForYou });
export const setStock = (stock: number) => f.setStock({ stock });
export const setSku = (sku: string | null) => f.setSku({ sku });
export const setPartnerRelation = (partnerRelation: RelationSummary | null) =>
  f.setPartnerRelation({ partnerRelation });
export const setTags = (tags: number[]) => f.setTags({ tags });
export const setColor = (color: ColorRecord) => f.setColor({ color });

/** The photos of the draft are on their way to the server. */
export const isPublishing = ({ sell }: Pick<AppState, 'sell'>): boolean => sell.uploading === sell.images;

const listingOf = (draft: SellDraft) =>
  ({
    description: draft.description,
    condition: draft.condition,
    originalPrice: draft.originalPrice,
    sellingPrice: draft.sellingPrice,
    stock: draft.stock || 1,
    sku: draft.sku || null,
    subSubCategory: draft.selectedSubSubCategory?.id ?? null,
    brand: draft.brand?.id,
    size: draft.size?.id,
    tags: draft.tags,
    color: draft.color?.id ?? null,
    images: draft.images,
    partnerRelation: draft.partnerRelation,
  }) as Listing;

/** Puts the draft on sale. While its photos are on their way already it does nothing. */
export const publish = creator(f.publish, () => {
  let sent = emptyDraft;
  let tab: MyProductsTab;
  return {
    unless: isPublishing,
    call: async (state: AppState) => {
      sent = state.sell;
      tab = state.auth.roles.includes('ROLE_PREMIUM') ? 'sellingProducts' : 'pendingProducts';
      const arrived = await findArrived(state).catch(() => undefined);
      return arrived ?? productService.postProduct(listingOf(sent));
    },
    expect: 'any',
    done: (body) => {
      const product = record(body, 'id');
      return { images: sent.images, publishedId: product.id, product };
    },
    errored: ({ status, data }) => ({ images: sent.images, error: { status, data } }),
    after: (dispatch, { product }) => {
      dispatch(appendProduct(tab, product));
      void dispatch(getProductsTotal());
      dispatch(incrementCounter());
    },
  };
});
