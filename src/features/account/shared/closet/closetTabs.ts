import type { ClosetTab } from '~/base/labels/closets';
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';

const names: Record<ClosetTab, readonly [one: string, more: string]> = {
  products: ['Producto', 'Productos'],
  followers: ['Seguidor', 'Seguidores'],
  following: ['Seguido', 'Seguidos'],
  favourites: ['Favorito', 'Favoritos'],
};

export interface CounterTab {
  id: ClosetTab;
  name: string;
  /** How many items the list has. Undefined until that is loaded. */
  data?: number;
}

type Counts = Partial<Record<ClosetTab, number>>;

export const countsOf = (closet?: UserRecord, publicInfo?: PublicStatsRecord): Counts => ({
  products: publicInfo?.total_products ?? 0,
  followers: publicInfo?.total_followers ?? 0,
  following: closet?.following_total ?? 0,
  favourites: publicInfo?.total_favourites ?? 0,
});

const ids = Object.keys(names) as ClosetTab[];

/** The tabs on the page of a closet. */
export const closetTabs = (counts: Counts): CounterTab[] =>
  ids.map((id) => ({ id, name: names[id][counts[id] === 1 ? 0 : 1], data: counts[id] }));

/** The same as links to that page: in lower case, and always in the plural. */
export const closetLinks = (counts: Counts): CounterTab[] =>
  ids.map((id) => ({ id, name: names[id][1].toLowerCase(), data: counts[id] }));
