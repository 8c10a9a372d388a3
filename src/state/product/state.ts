import type { Id } from '~/base/address';
import type { ProductFilterState, ProductSortCode } from '~/base/filters';
import type { PublicStatsRecord } from '~/base/records/account';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch, SellerSummary } from '~/base/records/product';
import type { Comments } from './comments';
import type { Kinship, ShippingEstimate } from './families';

/** A product with the data that the sections of its page have loaded. */
export interface SelectedProduct extends ProductRecord {
  user: SellerSummary & { stats?: PublicStatsRecord; reviews?: ReviewRecord[] };
  comments?: Comments;
  carousels?: Partial<Record<Kinship | 'user', ProductRecord[]>>;
  shippingCost?: ShippingEstimate | null;
  postCode?: string;
  /** When a section was last stored, in milliseconds. Undefined means that the product has to be loaded again. */
  lastUpdated?: number;
}

export interface ProductState {
  loading: boolean;

  /** The listing of the shop, as far as it is loaded. */
  products: Partial<ProductSearch>;
  /** The number of the last loaded page. */
  page: number;
  buyFilters: ProductFilterState;
  /** The route that has stored the filters. Another route that opens without filters clears them. */
  filtersFrom: string | null;
  buySort: ProductSortCode | null;

  /** The products that were loaded one by one, by id, among them those whose pages were opened. */
  selectedProduct: Partial<Record<Id, SelectedProduct>>;
  /** The product that is being edited, with its unsaved changes. */
  editableProduct: Partial<ProductRecord> | null;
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
};
