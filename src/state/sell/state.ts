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
import type { ProductRecord } from '~/base/records/product';
import type { Failure } from '../core/client';
import type { SellPhoto } from './photo';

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
  /** The ids of the tags. */
  tags: number[];
  color: ColorRecord | null;
  partnerRelation: RelationSummary | null;
}

/** One try to publish a draft, with all that is needed to find its product if the response is lost. */
export interface Attempt {
  /** The draft as it was sent. */
  draft: SellDraft;
  /** The ids of the seller's newest products before it. Undefined if they couldn't be loaded. */
  before?: number[];
  /** Whether the server may have received all of it. */
  isSent?: boolean;
  /** When its response was lost, in milliseconds. The server may work on it for some time after that. */
  lostAt?: number;
}

/** A product that the seller has sent, until it is published. */
export interface Upload {
  /** The draft with her latest changes. While its steps are open, `SellState` itself has them. */
  draft: SellDraft;
  /**
   * - `running`: the app waits for the response.
   * - `unknown`: no response came, so it may be published or not. The app looks again by itself until it knows.
   * - `failed`: it isn't published. It waits until she sends it again or drops it.
   */
  state: 'running' | 'unknown' | 'failed';
  /** The last try whose outcome isn't known. */
  attempt?: Attempt;
}

/** News of an upload. `PublishingResult` tells the seller. */
export interface UploadNews {
  /** The draft as it was sent. */
  sent: SellDraft;
  /** Missing if the product was published. */
  state?: 'unknown' | 'failed';
  error?: Failure;
  /** The new product, if it was published. */
  product?: ProductRecord;
  /** Whether the seller has changed the draft since it was sent, so that her changes aren't published. */
  lacksChanges?: boolean;
}

/** The present draft, and what the app knows of the products that were sent. */
export interface SellState extends SellDraft {
  /** The oldest first. */
  uploads: Upload[];
  /** The ids of the products that were published since she signed in. */
  published: number[];
  news: UploadNews | null;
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
  tags: [],
  color: null,
  partnerRelation: null,
};

/** What the app knows of the upload of a draft, by default the present one. Undefined if it wasn't sent. */
export const uploadOf = ({ sell }: { sell: SellState }, key = sell.key): Upload | undefined =>
  sell.uploads.find(({ draft }) => draft.key === key);

/** Only the draft, without the uploads. */
export const draftOf = ({ uploads, published, news, ...draft }: SellState): SellDraft => draft;
