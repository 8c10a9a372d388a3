import type { ProductFilterState } from '~/base/filters';
import type { NewAlert } from '~/base/records/alert';

/** Converts filters to those of an alert. An alert has no search text, no single sellers and no subtypes. */
export const alertFiltersOf = (filters: ProductFilterState, user: number): NewAlert['filters'] => ({
  category: filters.categoryId === 'all' ? '' : (filters.categoryId ?? ''),
  sub_category: filters.subCategories?.[0],
  sub_sub_category: filters.subSubCategories ?? [],
  size: filters.sizes ?? [],
  brand: filters.brands ?? [],
  condition: filters.conditions ?? [],
  promo: filters.promoTypes ?? [],
  shipping: filters.shippingTypes ?? [],
  role: filters.closetTypes ?? [],
  followings: filters.users ? user : 0,
  minPrice: filters.minPrice,
  maxPrice: filters.maxPrice,
  tags: filters.tags ?? [],
  color: filters.colors ?? [],
});
