import type { Id } from '~/base/address';
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { PublicStatsRecord } from '~/base/records/account';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch, SellerSummary } from '~/base/records/product';
import type { Comments } from './comments';
import type { Kinship, ShippingEstimate } from './families';

/** A product as the server sent it, with what the sections of its page loaded since. */
export interface SelectedProduct extends ProductRecord {
  user: SellerSummary & { stats?: PublicStatsRecord; reviews?: ReviewRecord[] };
  comments?: Comments;
  carousels?: Partial<Record<Kinship | 'user', ProductRecord[]>>;
  shippingCost?: ShippingEstimate | null;
  postCode?: string;
  /** When the last section was stored, in milliseconds; a product without it isn't fresh. */
  lastUpdated?: number;
}

export interface ProductState {
  loading: boolean;

  /** The listing of the shop: what was found, and the last page that was loaded. */
  products: Partial<ProductSearch>;
  page: number;
  buyFilters: ProductFilterState;
  /** The route that left the filters here. */
  filtersFrom: string | null;
  buySort: ProductSortCode | null;

  /** Every product that was opened. */
  selectedProduct: Partial<Record<Id, SelectedProduct>>;
  /** The product that is being edited, with what isn't saved yet. */
  editableProduct: Partial<ProductRecord> | null;
  /** The same without that. */
  savedProduct: ProductRecord | null;
}

export const initial: ProductState = {
  loading: false,
  products: {},
  page: 1,
  buyFilters: {},
  filtersFrom: null,
  buySort: null,
  selectedProduct: {},
  editableProduct: null,
  savedProduct: null,
};
