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
import * as f from './families';
import { sellPhoto, type AnyPhoto } from './photo';

let keys = 0;
/** Starts a new draft with these photos. Without photos the draft is empty. */
export const selectImagesForSelling = (photos: AnyPhoto[] = []) =>
  f.selectImages({ images: photos.map(sellPhoto), key: ++keys });
/** Replaces the photos of the present draft after the seller has sorted or cropped them. */
export const changeImages = (photos: AnyPhoto[]) => f.selectImages({ images: photos.map(sellPhoto) });
export const resumeFailed = (key?: number) => f.resumeFailed({ key });
/** Drops a product that the seller has sent and that wasn't published. */
export const dropFailed = (key: number) => f.dropFailed({ key });
export const selectCategory = (category: CategoryNode) => f.selectCategory({ category });
export const selectSubCategory = (subcat: SubCategoryNode) => f.selectSubCategory({ subcat });
export const selectSubSubCategory = (subsubcat: SubSubCategoryNode) => f.selectSubSubCategory({ subsubcat });
export const selectBrand = (brand: BrandRecord) => f.selectBrand({ brand });
export const selectSize = (size: SizeRecord) => f.selectSize({ size });
export const selectCondition = (condition: ProductCondition) => f.selectCondition({ condition });
export const setDescription = (description: string) => f.setDescription({ description });
export const setPrices = (original: string, selling: string) => f.setPrices({ original, selling });
export const setStock = (stock: number | null) => f.setStock({ stock });
export const setSku = (sku: string | null) => f.setSku({ sku });
export const setPartnerRelation = (partnerRelation: RelationSummary | null) =>
  f.setPartnerRelation({ partnerRelation });
export const setTags = (tags: number[]) => f.setTags({ tags });
export const setColor = (color: ColorRecord) => f.setColor({ color });
