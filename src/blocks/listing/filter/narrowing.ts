import type { ProductSearch } from '~/base/records/product';
import { offer, type Offered } from '~/ui/filters/offered';
import type { FilterField, Filters } from './filters';

type Facets = NonNullable<ProductSearch['facets']>;

/** The sections that offer only what the list holds, with the counts that tell it. */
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

/** Whether a section stays as it is, so that one can go on choosing in it. */
function stays(section: Section, filters: Filters, changed: FilterField | null): boolean {
  if (section === 'brands') return filters.brands.length > 0 && !levels.includes(changed);
  if (section === 'closetTypes' && changed === 'subTypes') return filters.subTypes.length > 0;
  return section === changed && filters[section].length > 0;
}

/** What each section offers after a change was answered, or at the beginning. */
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
    // These two are known by their counts alone.
    if (!counts && section !== 'brands' && section !== 'tags') return held;
    return section === 'closetTypes'
      ? offer({ ...counts, ...facets.subTypes }, filters.closetTypes, filters.subTypes)
      : offer(counts ?? {}, filters[section]);
  };
  return Object.fromEntries(sections.map((section) => [section, offered(section)])) as OfferedBy;
}

/** The filters without the choices of sections in which the list has nothing left, but for the one just touched. */
export function withoutGone(filters: Filters, changed: FilterField, facets: Facets): Filters {
  const isGone = (section: Section) =>
    section !== changed &&
    filters[section].length > 0 &&
    Object.keys(facets[countsOf[section]] ?? {}).length === 0;
  const gone = sections.filter(isGone).map((section) => [section, []]);
  return gone.length > 0 ? { ...filters, ...Object.fromEntries(gone) } : filters;
}
