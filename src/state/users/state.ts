import type { ClosetSortCode } from '~/base/filters';
import type { PublicStatsRecord, TaxAgencyRecord, UserRecord } from '~/base/records/account';
import type { ClosetRecord, ClosetSearch, ReviewRecord } from '~/base/records/catalogue';
import type { ProductRecord, ProductSearch } from '~/base/records/product';
import type { CarrierRecord } from '~/base/records/shipping';
import type { TicketRecord } from '~/base/records/support';
import type { BuyFilters, TagCreation } from './families';

/** What was loaded of a closet. Each field is undefined until its response has arrived. */
export interface ClosetEntry {
  closet?: UserRecord;
  publicInfo?: PublicStatsRecord;
  /** The seller's products or her favourites, whichever was loaded last. The counts are those of her products. */
  products?: Partial<ProductSearch> & { page?: number };
  /** The seller's followers or the users whom she follows, whichever was loaded last. */
  users?: { items: ClosetRecord[]; pageUser: number };
  reviews?: ReviewRecord[];
}

export interface UserState {
  status: string | null;
  /** A request is running that has no flag of its own. */
  loading: boolean;
  /** The search for closets, followers or followed closets. */
  loadingUsers: boolean;
  /** A closet's products or favourites. */
  loadingUserProducts: boolean;
  loadingCart: boolean;

  /** What the search for closets found, and the last page of it that was loaded. */
  users: Partial<ClosetSearch>;
  page: number;
  buyFilters: BuyFilters;
  buySort: ClosetSortCode | null;

  selectedCloset: Record<string, ClosetEntry>;

  cart: ProductRecord[];
  /** The product that was added to the cart last. */
  productId: number | null;
  /** The carriers of each seller in the cart, by the seller's id. */
  sellersCarriers: Record<string, CarrierRecord[]>;

  tickets: { requests?: TicketRecord[] };
  afipInfo?: TaxAgencyRecord;
  allowTagCreation: TagCreation;
}

export const initialUser: UserState = {
  status: null,
  loading: false,
  loadingUsers: false,
  loadingUserProducts: false,
  loadingCart: false,
  users: {},
  page: 1,
  buyFilters: {},
  buySort: null,
  selectedCloset: {},
  cart: [],
  productId: null,
  sellersCarriers: {},
  tickets: {},
  allowTagCreation: '',
};
