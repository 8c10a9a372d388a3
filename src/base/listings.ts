import { decoded, type Id } from './address';
import type {
  ClosetFilterState,
  ClosetSortCode,
  ProductFilterState,
  ProductSortCode,
  ShippingKey,
  SubType,
} from './filters';
import type { ProductCondition } from './labels/products';
import type { PromotionType } from './labels/promotions';
import type { ClosetType } from './roles';

type Given<Value> = Value | readonly Value[] | null;

interface SharedParams {
  /** What was typed, for the search field. */
  searchText?: string | null;
  /** The arrow goes back to the page below instead of the Buy tab. */
  goBack?: boolean | null;
  /** Percent-encoded, or as it was typed. */
  query?: string | null;
  role?: Given<ClosetType>;
  subTypes?: Given<SubType>;
  promo?: Given<PromotionType>;
}

/** What a listing of products is opened with. */
export interface ProductListingParams extends SharedParams {
  sort?: ProductSortCode | null;
  category?: Id | null;
  sub_category?: Given<Id>;
  sub_sub_category?: Given<Id>;
  brand?: Given<Id>;
  size?: Given<Id>;
  condition?: Given<ProductCondition>;
  tags?: Given<Id>;
  color?: Given<Id>;
  minPrice?: Id | null;
  maxPrice?: Id | null;
  users?: 'followings' | null;
  user?: Given<Id>;
}

export interface ClosetListingParams extends SharedParams {
  sort?: ClosetSortCode | null;
  shipping?: Given<ShippingKey>;
  minFollowers?: Id | null;
  maxFollowers?: Id | null;
}

// Whoever opens a listing lays its own keys over a copy of these: a key left out would keep an earlier visit's filter.

export const BUY_PRODUCTS_PARAMS = {
  searchText: null,
  goBack: null,
  query: null,
  user: null,
  role: null,
  category: null,
  sub_category: null,
  sub_sub_category: null,
  brand: null,
  size: null,
  promo: null,
  condition: null,
  tags: null,
  color: null,
  minPrice: null,
  maxPrice: null,
  sort: null,
  users: null,
  subTypes: null,
} as const;

export const BUY_CLOSETS_PARAMS = {
  searchText: null,
  goBack: null,
  sort: null,
  query: null,
  role: null,
  promo: null,
  shipping: null,
  subTypes: null,
  minFollowers: null,
  maxFollowers: null,
} as const;

const listOf = <Value>(given?: Given<Value>): Value[] | undefined =>
  given == null ? undefined : ([given].flat() as Value[]);

/** A typed text as a filter holds it. Half of an emoji can't be encoded. */
export const encodedQuery = (text: string): string => encodeURIComponent(text.replace(/\p{Surrogate}/gu, ''));

/** What a listing is told of a typed text. */
export const textSearch = (text: string) => ({ searchText: text, query: encodedQuery(text) });

/** For the search field. */
export const searchTextOf = ({ searchText, query }: SharedParams): string | null =>
  searchText ?? (query ? decoded(query) : null);

const sharedFiltersOf = ({ query, role, subTypes, promo }: SharedParams) => ({
  // A link has been decoded already.
  query: query ? encodedQuery(decoded(query)) : null,
  closetTypes: listOf(role),
  subTypes: listOf(subTypes),
  promoTypes: listOf(promo),
});
const textOf = (value?: Id | null) => (value == null ? value : String(value));

export const productFiltersOf = (params: ProductListingParams): ProductFilterState => ({
  ...sharedFiltersOf(params),
  categoryId: params.category ?? 'all',
  subCategories: listOf(params.sub_category),
  subSubCategories: listOf(params.sub_sub_category),
  brands: listOf(params.brand),
  sizes: listOf(params.size),
  conditions: listOf(params.condition),
  tags: listOf(params.tags),
  colors: listOf(params.color),
  minPrice: textOf(params.minPrice),
  maxPrice: textOf(params.maxPrice),
  users: params.users,
  user: listOf(params.user),
});

export const closetFiltersOf = (params: ClosetListingParams): ClosetFilterState => ({
  ...sharedFiltersOf(params),
  shippingTypes: listOf(params.shipping),
  minFollowers: params.minFollowers,
  maxFollowers: params.maxFollowers,
});
