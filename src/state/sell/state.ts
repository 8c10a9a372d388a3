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
  /** Whether the product may have been published all the same. */
  unsure: boolean;
}

/** How an upload has ended. */
export interface UploadEnd {
  /** The draft that was sent. */
  sent: SellDraft;
  /** Missing if the product was published. */
  error?: FailedUpload;
  /** Whether the seller has changed the draft since it was sent, so that her changes aren't published. */
  lacksChanges?: boolean;
}

/**
 * The product that the seller is about to publish. Prices are texts of digits. While a draft has photos, its steps are
 * open.
 */
export interface SellDraft {
  /** Identifies the draft. When the seller picks new photos, a new draft starts. */
  key: number;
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
  /** The id of the product that was published last. */
  publishedId: number | null;
  stock: number | null;
  sku: string | null;
  /** Why the last upload of this draft failed. */
  error: FailedUpload | null;
  /** The ids of the tags. */
  tags: number[];
  color: ColorRecord | null;
  partnerRelation: RelationSummary | null;
}

/** The present draft, and what became of the uploads. */
export interface SellState extends SellDraft {
  /** The keys of the drafts that are being uploaded. */
  uploading: number[];
  /** Drafts that the seller left during their upload, which then failed. They wait until she publishes again. */
  failed: SellDraft[];
  /** The ids of the products that were published since she signed in. */
  published: number[];
  /** How the last upload has ended. */
  lastEnd: UploadEnd | null;
}

export const emptyDraft: SellDraft = {
  key: 0,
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
  publishedId: null,
  stock: null,
  sku: null,
  error: null,
  tags: [],
  color: null,
  partnerRelation: null,
};
