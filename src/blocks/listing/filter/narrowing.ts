import type { ProductSearch } from '~/base/records/product';
import { offeredBy, type Offered } from '~/ui/filters/offered';
import type { FilterField, Filters } from './filters';

type Facets = NonNullable<ProductSearch['facets']>;

/**
 * The sections that offer only options for which the list has products, and
 * the name of the server's counts for each.
 */
const countsOf = {
  brands: 'brand',
  sizes: 'size',
  conditions: 'condition',
  closetTypes: 'role',
  promoTypes: 'promo',
  shippingTypes: 'shipping',
  tags: 'tags',
  colors: 'color',
} as const satisfies Partial<Record<FilterField, keyof Facets>>;
type Section = keyof typeof countsOf;
const sections = Object.keys(countsOf) as Section[];

export type OfferedBy = Record<Section, Offered>;

const none: Offered = new Set();
const levels: (FilterField | null)[] = ['categoryId', 'subCategories', 'subSubCategories'];

/** Whether a section keeps its present options, so that the user can choose another one there. */
function stays(section: Section, filters: Filters, changed: FilterField | null): boolean {
  if (section === 'brands') return filters.brands.length > 0 && !levels.includes(changed);
  if (section === 'closetTypes' && changed === 'subTypes') return filters.subTypes.length > 0;
  return section === changed && filters[section].length > 0;
}

/** The options of each section, when the filter screen opens and after each response. */
export function narrowed(
  filters: Filters,
  changed: FilterField | null,
  facets: Partial<Facets> = {},
  before?: OfferedBy,
): OfferedBy {
  const offered = (section: Section): Offered => {
    const held = before?.[section] ?? none;
    if (held.size > 0 && stays(section, filters, changed)) return held;
    const counts = facets[countsOf[section]];
    // Without new counts a section keeps its options. Only brands and tags then show nothing but what is chosen.
    if (!counts && section !== 'brands' && section !== 'tags') return held;
    return section === 'closetTypes'
      ? offeredBy({ ...counts, ...facets.subTypes }, filters.closetTypes, filters.subTypes)
      : offeredBy(counts ?? {}, filters[section]);
  };
  return Object.fromEntries(sections.map((section) => [section, offered(section)])) as OfferedBy;
}

/**
 * Removes the choices in all sections for which the list has no products left, except
 * in the one that the user has just changed.
 */
export function withoutGone(filters: Filters, changed: FilterField, facets: Facets): Filters {
  const isGone = (section: Section) =>
    section !== changed &&
    filters[section].length > 0 &&
    Object.keys(facets[countsOf[section]] ?? {}).length === 0;
  const gone = sections.filter(isGone).map((section) => [section, []]);
  return gone.length > 0 ? { ...filters, ...Object.fromEntries(gone) } : filters;
}
