import type { Id } from '~/base/address';
import type { ProductFilterState } from '~/base/filters';

export const noFilters = {
  categoryId: '' as Id,
  subCategories: [],
  subSubCategories: [],
  brands: [],
  sizes: [],
  tags: [],
  colors: [],
  subTypes: [],
  conditions: [],
  closetTypes: [],
  promoTypes: [],
  shippingTypes: [],
  minPrice: '',
  maxPrice: '',
  users: '',
} satisfies ProductFilterState;

/** `ProductFilterState` with all its fields. The lists may be empty. */
export type Filters = ProductFilterState & {
  [Field in keyof typeof noFilters]: NonNullable<ProductFilterState[Field]>;
};
export type FilterField = keyof typeof noFilters;

/** The differences between the filter of a search and the filter of one closet's products. */
export interface FilterKind {
  /** The filters to clear when the user chooses another category or sub-category. */
  ofCategory: Partial<Filters>;
  /** Whether a choice is removed when another one leaves no products for it. */
  letsGo: boolean;
  /**
   * Whether prices count only when the user leaves a field, and only if the minimum is below the maximum.
   * Otherwise they count with each typed digit.
   */
  checksPrices: boolean;
  /** Whether the search for a brand finds all brands, not only those that are offered. */
  findsAnyBrand: boolean;
  /** Whether tags, colours, followed closets and the kinds of closets in `SubTypeRoles` can be chosen too. */
  hasAll: boolean;
}

export const searchFilterKind: FilterKind = {
  ofCategory: { subSubCategories: [], brands: [], sizes: [], tags: [], colors: [], subTypes: [] },
  letsGo: true,
  checksPrices: true,
  findsAnyBrand: false,
  hasAll: true,
};
export const closetFilterKind: FilterKind = {
  ofCategory: { subSubCategories: [] },
  letsGo: false,
  checksPrices: false,
  findsAnyBrand: true,
  hasAll: false,
};
