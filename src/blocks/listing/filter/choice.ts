import type { Id } from '~/base/address';
import { holdsId, toggled, type ProductFilterState, type SubType } from '~/base/filters';
import { SubTypeRoles } from '~/base/labels/closets';
import type { ProductSearch } from '~/base/records/product';
import { noFilters, searchFilterKind, type FilterField, type FilterKind, type Filters } from './filters';
import { narrowed, withoutGone, type OfferedBy } from './narrowing';

type Facets = ProductSearch['facets'];

/** The state of a filter screen. */
export interface Choice {
  kind: FilterKind;
  filters: Filters;
  /** The texts in the price fields. They are in `filters` only if the minimum is below the maximum. */
  prices: { minPrice: string; maxPrice: string };
  /** The field that the user changed last, or null when the response to that change has arrived. */
  changed: FilterField | null;
  /** The options that each section shows. */
  offered: OfferedBy;
  /** The server's counts, from which `offered` is computed. */
  facets: Facets;
}

export function opened(stored: ProductFilterState, facets: Facets, kind = searchFilterKind): Choice {
  const set = Object.entries(stored).filter(([, value]) => value != null);
  const filters: Filters = { ...noFilters, ...Object.fromEntries(set) };
  const { minPrice, maxPrice } = filters;
  const offered = narrowed(filters, null, facets);
  return { kind, filters, prices: { minPrice, maxPrice }, changed: null, offered, facets };
}

/** The filters after "Limpiar filtros". The search text is removed too. */
export const cleared: ProductFilterState = { categoryId: 'all' };

/** The user has pressed an option of a section, to choose it or to remove it. */
export function pressed(choice: Choice, section: FilterField, id: Id): Choice {
  const { filters, kind } = choice;
  const withChange = (changed: FilterField, values: ProductFilterState): Choice => ({
    ...choice,
    changed,
    filters: { ...filters, ...values } as Filters,
  });
  switch (section) {
    case 'categoryId': {
      const again = id !== 'all' && String(id) === String(filters.categoryId);
      return withChange(section, { ...kind.ofCategory, subCategories: [], categoryId: again ? '' : id });
    }
    case 'subCategories':
      return withChange(section, {
        ...kind.ofCategory,
        subCategories: holdsId(filters.subCategories, id) ? [] : [id],
      });
    case 'closetTypes':
      if (id === 'followings') return withChange('users', { users: filters.users ? '' : id });
      if (id in SubTypeRoles)
        return withChange('subTypes', { subTypes: toggled(filters.subTypes, id as SubType) });
  }
  return withChange(section, { [section]: toggled(filters[section] as Id[], id) });
}

export function typed(choice: Choice, bound: 'minPrice' | 'maxPrice', text: string): Choice {
  const prices = { ...choice.prices, [bound]: text.replace(/\D/g, '') };
  if (choice.kind.checksPrices) return { ...choice, prices };
  return { ...choice, prices, changed: bound, filters: { ...choice.filters, ...prices } };
}

/**
 * The user has left a price field: the typed prices count from now on, unless the minimum isn't below the maximum.
 */
export function priced(choice: Choice): Choice {
  const { filters, prices } = choice;
  const { minPrice, maxPrice } = prices;
  const same = minPrice === filters.minPrice && maxPrice === filters.maxPrice;
  if (same || (minPrice && maxPrice && Number(minPrice) >= Number(maxPrice))) return choice;
  return { ...choice, changed: 'minPrice', filters: { ...filters, ...prices } };
}

/** The user has left both price fields: they now show the prices that count. */
export function settled(choice: Choice): Choice {
  const next = priced(choice);
  const { minPrice, maxPrice } = next.filters;
  return { ...next, prices: { minPrice, maxPrice } };
}

/**
 * The list has been searched again. Choices for which it has no products are removed, except in
 * the section that the user has just changed.
 */
export function answered(choice: Choice, facets: NonNullable<Facets>): Choice {
  const { changed, kind } = choice;
  const filters = changed && kind.letsGo ? withoutGone(choice.filters, changed, facets) : choice.filters;
  return {
    ...choice,
    filters,
    facets,
    changed: null,
    offered: narrowed(filters, changed, facets, choice.offered),
  };
}

/**
 * Whether the user can save these filters as an alert. It needs at least two values. The category counts as one, or
 * as many as there are sub-sub-categories chosen.
 */
export function canMakeAlert(filters: Filters): boolean {
  const { brands, sizes, conditions, closetTypes, shippingTypes, colors, tags } = filters;
  const values = [brands, sizes, conditions, closetTypes, shippingTypes, colors, tags].flat().length;
  const { categoryId, subCategories, subSubCategories } = filters;
  const level = categoryId
    ? subSubCategories.length || subCategories.length || Number(categoryId !== 'all')
    : 0;
  return values + level >= 2;
}
