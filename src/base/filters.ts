import { decoded, query, type Id } from './address';
import type { ProductCondition } from './labels/products';
import type { PromotionType } from './labels/promotions';
import type { ClosetType, UserRole } from './roles';

export type ShippingKey = 'ADDRESS' | 'CORREO ARGENTINO' | 'OCA' | 'OFFICE';
export type SubType = Extract<UserRole, 'ROLE_RESELLER' | 'ROLE_SOLIDARY'>;

interface SharedFilters {
  /** Percent-encoded, as a link holds it. */
  query?: string | null;
  closetTypes?: ClosetType[];
  subTypes?: SubType[];
  promoTypes?: PromotionType[];
  shippingTypes?: ShippingKey[];
}

/** What a list of products is narrowed to. What is absent or empty narrows nothing. */
export interface ProductFilterState extends SharedFilters {
  /** "all" narrows nothing either. */
  categoryId?: Id | null;
  subCategories?: Id[];
  subSubCategories?: Id[];
  brands?: Id[];
  sizes?: Id[];
  conditions?: ProductCondition[];
  tags?: Id[];
  colors?: Id[];
  minPrice?: string | null;
  maxPrice?: string | null;
  /** Only closets that the user follows. */
  users?: 'followings' | '' | null;
  /** Only these sellers. */
  user?: Id[];
}
export type ProductSortCode =
  'relevance' | 'new' | 'likes' | 'price_asc' | 'price_desc' | 'added_favorites_desc';

export interface ClosetFilterState extends SharedFilters {
  minFollowers?: Id | null;
  maxFollowers?: Id | null;
}
export type ClosetSortCode = 'best' | 'popular' | 'new';

interface Asked<Sort> {
  page: number;
  sort?: Sort | null;
}

/** Links and the server's counts hold ids as text. */
export const holdsId = (list: readonly Id[] | null | undefined, id: Id): boolean =>
  !!list?.some((one) => String(one) === String(id));
/** The list without the value, or with it. */
export const toggled = <Value extends Id>(
  list: readonly Value[] | null | undefined,
  value: Value,
): Value[] =>
  holdsId(list, value)
    ? (list ?? []).filter((one) => String(one) !== String(value))
    : [...(list ?? []), value];

/** How many values narrow a list; the text that was searched for isn't one of them. */
export const countFilters = ({ query, ...values }: ProductFilterState | ClosetFilterState): number =>
  Object.values(values).reduce<number>(
    (sum, value) => sum + (Array.isArray(value) ? value.length : value && value !== 'all' ? 1 : 0),
    0,
  );

const typed = (text?: string | null) => (text ? decoded(text) : null);

// The order of the parameters is the order in which they are asked.

const kindOfProduct = (filters: ProductFilterState) => ({
  'category[]': filters.categoryId === 'all' ? null : filters.categoryId || null,
  'sub_category[]': filters.subCategories,
  'sub_sub_category[]': filters.subSubCategories,
  'brand[]': filters.brands,
  'size[]': filters.sizes,
  'condition[]': filters.conditions,
  'role[]': filters.closetTypes,
});
const shippingAndPrice = ({ shippingTypes, minPrice, maxPrice }: ProductFilterState) => ({
  'shipping[]': shippingTypes,
  minPrice: minPrice || null,
  maxPrice: maxPrice || null,
});

export const productQuery = (
  filters: ProductFilterState,
  { page, sort, user, favourites }: Asked<ProductSortCode> & { user?: number | null; favourites?: boolean },
): string =>
  query({
    pageSize: 40,
    page,
    sort,
    'tags[]': filters.tags,
    'color[]': filters.colors,
    followings: (filters.users === 'followings' && user) || 0,
    'promo[]': filters.promoTypes,
    query: typed(filters.query),
    ...kindOfProduct(filters),
    ...shippingAndPrice(filters),
    'user[]': filters.user,
    'subTypes[]': filters.subTypes,
    'added_favorites[]': favourites ? user : null,
  });

export const closetQuery = (filters: ClosetFilterState, { page, sort }: Asked<ClosetSortCode>): string =>
  query({
    pageSize: 20,
    page,
    sort: sort ?? 'best',
    query: typed(filters.query),
    'role[]': filters.closetTypes,
    'promo[]': filters.promoTypes,
    'shipping[]': filters.shippingTypes,
    'subTypes[]': filters.subTypes,
    minFollowers: Number(filters.minFollowers) || null,
    maxFollowers: Number(filters.maxFollowers) || null,
  });

/** The products of one closet. Tags, colours and texts are no part of it. */
export const closetProductsQuery = (user: Id, filters: ProductFilterState, page: number): string =>
  query({
    ...(page === 1 ? { page, pageSize: 30, 'user[]': user } : { 'user[]': user, pageSize: 30, page }),
    ...kindOfProduct(filters),
    'promo[]': filters.promoTypes,
    ...shippingAndPrice(filters),
  });
