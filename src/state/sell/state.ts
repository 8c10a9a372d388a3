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
import type { Failure } from '../core/client';
import type { SellPhoto } from './photo';

export interface FailedUpload extends Failure {
  /** Of the product that was sent. */
  key: number;
  /** Nobody can tell whether it arrived. */
  unsure: boolean;
}

/** The product that is being published. Prices are digits. */
export interface SellDraft {
  /** Tells one product from the next: whoever picks new photos begins another one. */
  key: number;
  /** The key of the product that is on its way to the server. */
  uploading: number | null;
  /** The first one is the main photo. */
  images: SellPhoto[];
  selectedCategory: CategoryNode | null;
  selectedSubCategory: SubCategoryNode | null;
  selectedSubSubCategory: SubSubCategoryNode | null;
  brand: BrandRecord | null;
  size: SizeRecord | null;
  condition: ProductCondition | null;
  description: string | null;
  sellingPrice: string | null;
  originalPrice: string | null;
  /** What the seller was told that she earns. */
  sellingPriceForYou: number | string | null;
  /** The product that was published last. */
  publishedId: number | null;
  stock: number | null;
  sku: string | null;
  /** Why the last upload failed. */
  error: FailedUpload | null;
  /** Ids. */
  tags: number[];
  color: ColorRecord | null;
  partnerRelation: RelationSummary | null;
}

export const emptyDraft: SellDraft = {
  key: 0,
  uploading: null,
  images: [],
  selectedCategory: null,
  selectedSubCategory: null,
  selectedSubSubCategory: null,
  brand: null,
  size: null,
  condition: null,
  description: null,
  sellingPrice: null,
  originalPrice: null,
  sellingPriceForYou: null,
  publishedId: null,
  stock: null,
  sku: null,
  error: null,
  tags: [],
  color: null,
  partnerRelation: null,
};
