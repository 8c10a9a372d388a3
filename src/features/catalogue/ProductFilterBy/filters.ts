import type { Id } from '~/base/address';
import type { ProductFilterState } from '~/base/filters';

/** Chosen values that don't fit another category. */
export const ofCategory = { subSubCategories: [], brands: [], sizes: [], tags: [], colors: [], subTypes: [] };

export const nothing = {
  categoryId: '' as Id,
  subCategories: [],
  ...ofCategory,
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
export type Field = keyof typeof nothing;
