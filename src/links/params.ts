import { BUY_CLOSETS_PARAMS, BUY_PRODUCTS_PARAMS } from '../base/listings';
import type { CategoryNode } from '../base/records/catalogue';
import { freshKey } from '../navigation/freshKey';
import type { LinkQuery } from './address';

type Params = Record<string, unknown>;

/** What a link says. */
export interface Found {
  /** The named parts of its path. */
  parts: Record<string, string>;
  query: LinkQuery;
  categories: CategoryNode[] | null;
}
export type GetParams = (found: Found) => Params;

/** Ids are numbers, as everywhere in the app; but a user may be called "2024". */
const valueOf = (name: string, text: string) =>
  name !== 'username' && /^\d{1,15}$/.test(text) ? Number(text) : text;

export const captured: GetParams = ({ parts }) =>
  Object.fromEntries(Object.entries(parts).map(([name, text]) => [name, valueOf(name, text)]));

/** Opens a page of its own: the one that is open already stays with what it shows. */
export const newPage: GetParams = (found) => ({ ...captured(found), key: freshKey() });

/** Who is told of a product finds it as it is now: its price may be the news. */
export const productNow: GetParams = (found) => ({ ...newPage(found), shouldRefresh: true });

export const inbox =
  (userType: 'seller' | 'buyer'): GetParams =>
  () => ({ userType, key: freshKey() });

/** The menu of all help with the live chat over it, also when the menu is open already. */
export const openChat: GetParams = () => ({
  screen: 'HelpMainMenu',
  params: { openChat: true },
  key: freshKey(),
});

/** Anybody can write a link: from its query a page gets the names that it knows, and no others. */
const named = (query: LinkQuery, names: readonly string[]): Params =>
  Object.fromEntries(Object.entries(query).filter(([name]) => names.includes(name)));
export const fromQuery =
  (...names: string[]): GetParams =>
  ({ query }) =>
    named(query, names);

/** For a navigator, and for the pages that read their values from the inner params. */
export const screen =
  (name: string, getParams?: GetParams): GetParams =>
  (found) => ({ screen: name, ...(getParams && { params: getParams(found) }) });

export const productSearch = fromQuery(...Object.keys(BUY_PRODUCTS_PARAMS));
export const products = (getParams: GetParams) =>
  screen('BuyProducts', (found) => ({ ...BUY_PRODUCTS_PARAMS, ...getParams(found) }));

/** The ids of the categories that the path names; null from the first that isn't in the tree. */
export const categories: GetParams = ({ parts, categories: tree }) => {
  const called = (name?: string) => (node: { name: string }) => node.name.toLowerCase() === name;
  const category = tree?.find(called(parts.category));
  const sub = category?.sub_categories.find(called(parts.sub_category));
  const subSub = sub?.sub_sub_categories.find(called(parts.sub_sub_category));
  return {
    category: category?.id ?? null,
    sub_category: sub?.id ?? null,
    sub_sub_category: subSub?.id ?? null,
  };
};

const kinds = new Map([
  ['premium', 'ROLE_PREMIUM'],
  ['vip', 'ROLE_VIP'],
  ['celebrities', 'ROLE_CELEBRITY'],
  ['showrooms', 'ROLE_SHOWROOM'],
]);

/** Closets of this kind, or of the one that the path names. */
export const closets = (kind?: string) =>
  screen('BuyClosets', ({ parts, query }) => {
    const role = kinds.get(kind ?? parts.kind ?? '');
    const search = named(query, Object.keys(BUY_CLOSETS_PARAMS));
    return { ...BUY_CLOSETS_PARAMS, ...search, ...(role && { role }) };
  });
