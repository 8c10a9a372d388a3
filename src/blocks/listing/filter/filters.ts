import type { Id } from '~/base/address';
import type { ProductFilterState } from '~/base/filters';

export const nothing = {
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

/** The filters of a list with nothing left out: lists may be empty. */
export type Filters = ProductFilterState & {
  [Field in keyof typeof nothing]: NonNullable<ProductFilterState[Field]>;
};
export type FilterField = keyof typeof nothing;

/** What is filtered: in this the products of a search and those of one closet differ. */
export interface FilterKind {
  /** Chosen values that go with the category or sub-category that they were chosen in. */
  ofCategory: Partial<Filters>;
  /** A choice of which nothing is left after another one is let go. */
  letsGo: boolean;
  /** Prices count once both are written and go together, not at each digit. */
  checksPrices: boolean;
  /** The search for a brand goes through all there are, by the letters as they are written. */
  findsAnyBrand: boolean;
  /** Tags, colours, followed closets and the lower kinds of closets can be chosen too. */
  hasAll: boolean;
}

export const ofSearch: FilterKind = {
  ofCategory: { subSubCategories: [], brands: [], sizes: [], tags: [], colors: [], subTypes: [] },
  letsGo: true,
  checksPrices: true,
  findsAnyBrand: false,
  hasAll: true,
};
export const ofCloset: FilterKind = {
  ofCategory: { subSubCategories: [] },
  letsGo: false,
  checksPrices: false,
  findsAnyBrand: true,
  hasAll: false,
};
