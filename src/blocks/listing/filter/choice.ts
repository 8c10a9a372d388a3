import type { Id } from '~/base/address';
import { holdsId, toggled, type ProductFilterState, type SubType } from '~/base/filters';
import { SubTypeRoles } from '~/base/labels/closets';
import type { ProductSearch } from '~/base/records/product';
import { nothing, ofSearch, type FilterField, type FilterKind, type Filters } from './filters';
import { narrowed, withoutGone, type OfferedBy } from './narrowing';

type Facets = ProductSearch['facets'];

/** What a filter screen holds. */
export interface Choice {
  kind: FilterKind;
  filters: Filters;
  /** What the price fields show: bounds that don't go together are not in the filters. */
  prices: { minPrice: string; maxPrice: string };
  /** What was touched last, until the list has answered. */
  changed: FilterField | null;
  /** What there is to choose. */
  offered: OfferedBy;
  /** The counts that it comes from. */
  facets: Facets;
}

export function opened(stored: ProductFilterState, facets: Facets, kind = ofSearch): Choice {
  const set = Object.entries(stored).filter(([, value]) => value != null);
  const filters: Filters = { ...nothing, ...Object.fromEntries(set) };
  const { minPrice, maxPrice } = filters;
  const offered = narrowed(filters, null, facets);
  return { kind, filters, prices: { minPrice, maxPrice }, changed: null, offered, facets };
}

/** The text that was searched for goes too. */
export const cleared: ProductFilterState = { categoryId: 'all' };

/** One answer of a section, chosen or taken back. */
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

/** The prices as they were typed, unless nothing could cost that. */
export function priced(choice: Choice): Choice {
  const { filters, prices } = choice;
  const { minPrice, maxPrice } = prices;
  const same = minPrice === filters.minPrice && maxPrice === filters.maxPrice;
  if (same || (minPrice && maxPrice && Number(minPrice) >= Number(maxPrice))) return choice;
  return { ...choice, changed: 'minPrice', filters: { ...filters, ...prices } };
}

/** The same once nothing more is being written: the boxes hold what is in force. */
export function settled(choice: Choice): Choice {
  const next = priced(choice);
  const { minPrice, maxPrice } = next.filters;
  return { ...next, prices: { minPrice, maxPrice } };
}

/** The list has been searched again. What no longer exists there is let go, but not what was just touched. */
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

/** An alert needs two things to look for: a category and something else, two levels of it, or two values. */
export function canMakeAlert(filters: Filters): boolean {
  const { brands, sizes, conditions, closetTypes, shippingTypes, colors, tags } = filters;
  const values = [brands, sizes, conditions, closetTypes, shippingTypes, colors, tags].flat().length;
  const { categoryId, subCategories, subSubCategories } = filters;
  const level = categoryId
    ? subSubCategories.length || subCategories.length || Number(categoryId !== 'all')
    : 0;
  return values + level >= 2;
}
