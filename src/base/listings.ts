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
  /** The typed text, for the search field. */
  searchText?: string | null;
  /** The back arrow leads to the previous page instead of the Buy tab. */
  goBack?: boolean | null;
  /** Percent-encoded, or as it was typed. */
  query?: string | null;
  role?: Given<ClosetType>;
  subTypes?: Given<SubType>;
  promo?: Given<PromotionType>;
}

/** The route params of a list of products. */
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

// Spread these before your own params when you open a list: `{ ...BUY_PRODUCTS_PARAMS, brand }`. Otherwise an
// open list would keep the filters of an earlier visit.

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

/**
 * Encodes a typed text for the filters. Half an emoji is removed first, because `encodeURIComponent` would
 * throw.
 */
export const encodedQuery = (text: string): string => encodeURIComponent(text.replace(/\p{Surrogate}/gu, ''));

/** The route params for a typed text. */
export const textSearch = (text: string) => ({ searchText: text, query: encodedQuery(text) });

/** The text to show in the search field. */
export const searchTextOf = ({ searchText, query }: SharedParams): string | null =>
  searchText ?? (query ? decoded(query) : null);

const sharedFiltersOf = ({ query, role, subTypes, promo }: SharedParams) => ({
  // The text may be encoded or, if it comes from a link, already decoded. Decoding it first gives the same
  // result for both.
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
