import { decoded, query, type Id } from './address';
import type { ProductCondition } from './labels/products';
import type { PromotionType } from './labels/promotions';
import type { ClosetType, UserRole } from './roles';

export type ShippingKey = 'ADDRESS' | 'CORREO ARGENTINO' | 'OCA' | 'OFFICE';
export type SubType = Extract<UserRole, 'ROLE_RESELLER' | 'ROLE_SOLIDARY'>;

interface SharedFilters {
  /** Percent-encoded, as in a link. */
  query?: string | null;
  closetTypes?: ClosetType[];
  subTypes?: SubType[];
  promoTypes?: PromotionType[];
  shippingTypes?: ShippingKey[];
}

/** The filters of a list of products. A filter that is absent or empty isn't applied. */
export interface ProductFilterState extends SharedFilters {
  /** "all" means no filter too. */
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

/** Compares ids as text, because links and the server's counts have them as text. */
export const holdsId = (list: readonly Id[] | null | undefined, id: Id): boolean =>
  !!list?.some((one) => String(one) === String(id));
/** Removes the value from the list, or adds it if it isn't there. */
export const toggled = <Value extends Id>(
  list: readonly Value[] | null | undefined,
  value: Value,
): Value[] =>
  holdsId(list, value)
    ? (list ?? []).filter((one) => String(one) !== String(value))
    : [...(list ?? []), value];

/** Counts the chosen values of all filters. The text of a search doesn't count. */
export const countFilters = ({ query, ...values }: ProductFilterState | ClosetFilterState): number =>
  Object.values(values).reduce<number>(
    (sum, value) => sum + (Array.isArray(value) ? value.length : value && value !== 'all' ? 1 : 0),
    0,
  );

const typed = (text?: string | null) => (text ? decoded(text) : null);

// The URL has the parameters in the order in which they stand here.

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

/** The query for the products of one closet. It leaves out filters by tags, colour and text. */
export const closetProductsQuery = (user: Id, filters: ProductFilterState, page: number): string =>
  query({
    ...(page === 1 ? { page, pageSize: 30, 'user[]': user } : { 'user[]': user, pageSize: 30, page }),
    ...kindOfProduct(filters),
    'promo[]': filters.promoTypes,
    ...shippingAndPrice(filters),
  });
