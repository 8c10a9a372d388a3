/*
 * Builds the sections of the home page, the suggestions after a purchase and the counter of saved
 * water. A section holds no products itself: `source` is the API call that loads them, and
 * `target` is the page that shows more. Visitors get a fixed list, and a signed-in user gets
 * personal sections around it.
 */
import type { HomeSectionRecord, WaterRecord } from '~/base/records/home';
import { stamp } from '../core/clock';
import type { Market, User } from './model';

const PAGE = 'page=1&pageSize=8';

/**
 * Unless a target is given, the page uses the same filter as the API call, so both show the same
 * selection.
 */
const products = (title: string, filter: string, target = `/productos?${filter}`): HomeSectionRecord => ({
  type: 'products',
  title,
  source: `/api/es_ar/products?${PAGE}&${filter}`,
  target,
});
const closets = (title: string, source: string, target: string): HomeSectionRecord => ({
  type: 'users',
  title,
  source: `/api/es_ar${source}`,
  target,
});

const newest = products('Recién llegados', 'sort=new');
const discounts = ['TWO_FOR_ONE', 'THREE_FOR_TWO', 'TWENTY_PERCENT', 'THIRTY_PERCENT', 'FORTY_PERCENT'];

function forEverybody({ kinds }: Market): HomeSectionRecord[] {
  // Takes the first match. The women's table is grown first, so this is the dress category under
  // "Mujer", as the target below expects, and not the one for girls.
  const dresses = kinds.find(({ node }) => node.name === 'Vestidos');
  // Any kind of shoe will do, because only the id of its parent is used.
  const shoes = kinds.find(({ parent }) => parent.name === 'Calzado');
  const kids = kinds.find(({ top }) => top.name === 'Kids');
  return [
    products('En promo hoy', discounts.map((type) => `promo[]=${type}`).join('&')),
    products(
      'Un vestido para cada plan',
      `sub_sub_category[]=${dresses?.node.id}`,
      '/productos/mujer/ropa/vestidos',
    ),
    closets('Vestidores premium', `/users?${PAGE}&role[]=ROLE_PREMIUM`, '/vestidores/premium'),
    products('Para pisar fuerte', `sub_category[]=${shoes?.parent.id}`, '/productos/mujer/calzado'),
    products('Todo por menos de $8.000', 'maxPrice=8000'),
    products('Nuevo, con etiqueta', 'condition[]=CONDITION_NEW_WITH_TAG'),
    products('Para los más chicos', `category[]=${kids?.top.id}`, '/productos/kids'),
  ];
}

const fromFollowed = ({ id }: User) =>
  products('De los vestidores que seguís', `followings=${id}&sort=new`, '/productos?users=followings');

/**
 * Products of the user's brands or, if her profile has none, of her sizes. Without either, the most liked
 * ones.
 */
function chosenFor({ id, brands, sizes }: User): HomeSectionRecord {
  // With a top size of 12, no bottom size and a shoe size of 40, the filter becomes
  // "size[]=12&size[]=40".
  const own = Object.values(sizes).filter((size) => size !== null);
  const filters = brands.length
    ? brands.map((brand) => `brand[]=${brand}`)
    : own.map((size) => `size[]=${size}`);
  return {
    ...products('Elegidos para vos', filters.join('&') || 'sort=likes'),
    edit_target: `/zudevovo/id/${id}/sobre-mi`,
  };
}

export function homeSections(market: Market, user?: User): HomeSectionRecord[] {
  if (!user) return [newest, ...forEverybody(market)];
  // Sections that would be empty are left out: without followed closets or followers the user gets
  // 10 sections, with both 12. A visitor gets 8.
  return [
    ...(user.following.size ? [fromFollowed(user)] : []),
    chosenFor(user),
    closets('Vestidores para seguir', `/users/${user.id}/recommend?${PAGE}`, '/vestidores'),
    newest,
    ...forEverybody(market),
    ...(user.followers.size
      ? [closets('Te siguen', `/followers/${user.id}?${PAGE}`, '/social/seguidoras')]
      : []),
  ];
}

/** Shown after a purchase, so that the buyer goes on shopping. */
export const continueSections = (user: User) =>
  [
    ...(user.following.size ? [fromFollowed(user)] : []),
    products('Los más queridos', 'sort=likes'),
    newest,
  ].map(({ title, source, target }) => ({ title, source, target }));

const LITRES_PER_HOUR = 5400;

export function water({ water: { total, counted } }: Market): WaterRecord {
  const now = new Date();
  const hours = (now.getTime() - counted.getTime()) / 3_600_000;
  // The total is worked out anew from the stored count and never written back, so repeated calls
  // don't add up. With 100 litres counted two hours ago it is 100 + 10800 = 10900.
  return {
    total: total + Math.floor(hours * LITRES_PER_HOUR),
    hourly: LITRES_PER_HOUR,
    moment: { date: `${stamp(now).slice(0, 23).replace('T', ' ')}000` },
  };
}
