import type { Id } from '~/base/address';
import { toggled, type ClosetFilterState } from '~/base/filters';
import { SubTypeRoles, USERS_FILTER_CLOSET_TYPE } from '~/base/labels/closets';
import type { ClosetSearch } from '~/base/records/catalogue';
import { offeredBy, type Offered } from '~/ui/filters/offered';

type Facets = ClosetSearch['facets'];
export type Section = 'closetTypes' | 'promoTypes' | 'shippingTypes';
type Filters = Required<Pick<ClosetFilterState, Section | 'subTypes'>>;

interface Choice {
  filters: Filters;
  /** The section that the user changed last. It keeps its options, the others keep only those that find closets. */
  changed: Section | null;
  /** The options that each section shows. A section that isn't in here shows all its options. */
  offered: Partial<Record<Section, Offered>>;
  facets: Facets | undefined;
}

const kinds = { ...USERS_FILTER_CLOSET_TYPE, ...SubTypeRoles };

const kindsIn = ({ closetTypes, subTypes }: Filters, { role, subTypes: lower }: Partial<Facets>): Offered =>
  new Set([...offeredBy({ ...role, ...lower }, closetTypes, subTypes)].filter((kind) => kind in kinds));

/**
 * The state when the page opens. It takes over only the filters that can be chosen here, so the first change removes
 * the others from the list: the text of a search and the numbers of followers.
 */
export function opened(stored: ClosetFilterState, facets: Facets | undefined): Choice {
  const { closetTypes = [], promoTypes = [], shippingTypes = [], subTypes = [] } = stored;
  const filters = { closetTypes, promoTypes, shippingTypes, subTypes };
  return { filters, changed: null, offered: { closetTypes: kindsIn(filters, facets ?? {}) }, facets };
}

export const cleared: ClosetFilterState = {};

export function pressed(choice: Choice, section: Section, id: Id): Choice {
  const { filters } = choice;
  const field = id in SubTypeRoles ? 'subTypes' : section;
  return {
    ...choice,
    changed: section,
    filters: { ...filters, [field]: toggled(filters[field] as Id[], id) },
  };
}

export function answered(choice: Choice, facets: Facets): Choice {
  const { filters, changed, offered } = choice;
  if (!changed) return { ...choice, facets, offered: { closetTypes: kindsIn(filters, facets) } };
  const { promo, shipping }: Partial<Facets> = facets;
  const now = {
    closetTypes: kindsIn(filters, facets),
    promoTypes: promo ? offeredBy(promo, filters.promoTypes) : offered.promoTypes,
    shippingTypes: shipping ? offeredBy(shipping, filters.shippingTypes) : offered.shippingTypes,
  };
  return { ...choice, facets, offered: { ...now, [changed]: offered[changed] } };
}
