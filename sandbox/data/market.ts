/*
 * Creates a market that has its catalogue and places but no users, products or purchases, and
 * later adds the postponed histories. One counter numbers whatever asks for a new id, so the order
 * of the calls decides which ids the catalogue gets.
 */
import { categories } from './categories';
import type { Market } from './model';
import { places } from './places';
import { brands, colours, tags } from './reference';
import { sizes } from './sizes';

export function emptyMarket(): Market {
  // The first id handed out is 1001.
  let last = 1000;
  const newId = () => ++last;
  // Made first because the categories pick their sizes from this list, which the market then
  // stores as well.
  const allSizes = sizes(newId);
  return {
    newId,
    opened: null,
    users: new Map(),
    later: null,
    sessions: new Map(),
    pins: new Map(),
    outbox: [],
    devices: [],
    pushTokens: new Map(),
    uploads: new Map(),
    heartbeat: {
      'maintainance-app': false,
      'min-app-version': '1.0.0',
      'recommended-app-version': '1.0.0',
      social_login: true,
    },
    products: new Map(),
    purchases: new Map(),
    orders: new Map(),
    underway: new Set(),
    charges: [],
    discounts: [],
    cardTokens: new Map(),
    tickets: [],
    isChatStaffed: true,
    relations: [],
    banners: [],
    water: { total: 0, counted: new Date() },
    ...categories(allSizes),
    brands: brands(newId),
    sizes: allSizes,
    tags: tags(newId),
    colours: colours(newId),
    ...places(newId),
    destinations: new Map(),
  };
}

/** Makes the long order histories that the seeds have postponed. Does nothing the second time. */
export function makeHistories(market: Market) {
  const { later, opened } = market;
  // What they contain has happened before the market opened.
  Object.assign(market, { later: null, opened: null });
  // `later` is already cleared here, so a nested call could not make the histories twice.
  later?.make();
  market.opened = opened;
}
