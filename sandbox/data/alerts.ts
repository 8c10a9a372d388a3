import type { SavedSearchAlert } from '~/base/records/alert';
import { id, list, oneOf, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Alert, Market, User } from './model';
import { conditions } from './products';
import { closetTypes } from './records';

const many = optional(list(text));

/** The filters that an alert may have. */
export const alertFilters = {
  /** Empty for all categories. */
  category: optional(text),
  sub_category: optional(text),
  sub_sub_category: many,
  size: many,
  brand: many,
  condition: optional(list(oneOf(...conditions))),
  promo: many,
  shipping: optional(list(oneOf('ADDRESS', 'CORREO ARGENTINO', 'OCA', 'OFFICE'))),
  role: optional(list(oneOf(...closetTypes))),
  /** Only closets that the user with this id follows; 0 switches the filter off. */
  followings: optional(id),
  minPrice: optional(text),
  maxPrice: optional(text),
  tags: many,
  color: many,
};

/** Returns the same text for the same filters, in whatever order their values were chosen. */
const choicesOf = ({ filters }: Pick<Alert, 'filters'>) =>
  Object.keys(alertFilters)
    .map((name) => [filters[name as keyof typeof alertFilters]].flat().filter(Boolean).sort().join())
    .join(';');

export function addAlert(market: Market, me: User, given: Omit<Alert, 'id'>): Alert {
  if (me.alerts.some(({ alias }) => alias === given.alias)) throw refuse(410, 'An alert has this title');
  if (me.alerts.some((alert) => choicesOf(alert) === choicesOf(given))) {
    throw refuse(409, 'An alert has these filters');
  }
  const alert = { ...given, id: market.newId() };
  me.alerts.push(alert);
  return alert;
}

/** The app sends the filters as ids, and gets them back with names. */
export function alertRecord(market: Market, { filters, ...alert }: Alert): SavedSearchAlert {
  const names = (all: { id: number | string; name: string }[], ids: string[] = []) =>
    all.filter((one) => ids.includes(String(one.id))).map(({ name }) => ({ name }));
  const subCategories = market.tree.flatMap(({ sub_categories }) => sub_categories);
  return {
    ...alert,
    filters: {
      category: names(market.tree, [filters.category ?? ''])[0] ?? {},
      sub_category: names(subCategories, [filters.sub_category ?? ''])[0] ?? {},
      sub_sub_category: names(
        market.kinds.map(({ node }) => node),
        filters.sub_sub_category,
      ),
      brand: names(market.brands, filters.brand),
      size: names(market.sizes, filters.size),
      color: names(market.colours, filters.color),
      tags: names(market.tags, filters.tags),
      condition: filters.condition ?? [],
      role: filters.role ?? [],
      shipping: filters.shipping ?? [],
      minPrice: filters.minPrice || null,
      maxPrice: filters.maxPrice || null,
    },
  };
}
