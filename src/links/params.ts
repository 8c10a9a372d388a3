import { BUY_CLOSETS_PARAMS, BUY_PRODUCTS_PARAMS } from '../base/listings';
import type { ClosetTab } from '../base/labels/closets';
import type { PurchaseTab, SaleTab } from '../base/orders/tabs';
import type { CategoryNode } from '../base/records/catalogue';
import { freshKey } from '../navigation/freshKey';
import type { SellingRoutes } from '../navigation/selling';
import type { LinkQuery } from './address';

type Params = Record<string, unknown>;

/** Everything from which the params of a screen can be built. */
export interface Found {
  /** The named parts of the link's path. */
  parts: Record<string, string>;
  query: LinkQuery;
  categories: CategoryNode[] | null;
}
export type GetParams = (found: Found) => Params;

/** Ids become numbers, as everywhere in the app. A username stays a text, because it may be "2024". */
const valueOf = (name: string, text: string) =>
  name !== 'username' && /^\d{1,15}$/.test(text) ? Number(text) : text;

export const captured: GetParams = ({ parts }) =>
  Object.fromEntries(Object.entries(parts).map(([name, text]) => [name, valueOf(name, text)]));

/** Opens a new page, instead of going back to an open page of the same screen. */
export const newPage: GetParams = (found) => ({ ...captured(found), key: freshKey() });

/** Loads the product again, because the link may come from a notification about its new price. */
export const freshProduct: GetParams = (found) => ({ ...newPage(found), shouldRefresh: true });

type OwnTab = NonNullable<SellingRoutes['MyProducts']>['tab'];

/** Opens the page on this tab, even if it is already open on another one. */
export const tab =
  (name: ClosetTab | OwnTab | PurchaseTab | SaleTab, getParams = captured): GetParams =>
  (found) => ({ ...getParams(found), tab: name });

export const inbox =
  (userType: 'seller' | 'buyer'): GetParams =>
  () => ({ userType, key: freshKey() });

/** Opens the help menu with the live chat over it, even if the help menu is already open. */
export const openChat: GetParams = () => ({
  screen: 'HelpMainMenu',
  params: { openChat: true },
  key: freshKey(),
});

/**
 * Picks only the given names from a query. Anybody can write a link, so a screen must get no other params from
 * it.
 */
const named = (query: LinkQuery, names: readonly string[]): Params =>
  Object.fromEntries(Object.entries(query).filter(([name]) => names.includes(name)));
export const fromQuery =
  (...names: string[]): GetParams =>
  ({ query }) =>
    named(query, names);

/** Nested params, for navigators and for the screens that read their values from `params.params`. */
export const screen =
  (name: string, getParams?: GetParams): GetParams =>
  (found) => ({ screen: name, ...(getParams && { params: getParams(found) }) });

export const productSearch = fromQuery(...Object.keys(BUY_PRODUCTS_PARAMS));
export const products = (getParams: GetParams) =>
  screen('BuyProducts', (found) => ({ ...BUY_PRODUCTS_PARAMS, ...getParams(found) }));

/** The ids of the categories in the path. If one isn't in the category tree, it and those after it are null. */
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

/** The list of closets of this kind, or of the kind in the path. */
export const closets = (kind?: string) =>
  screen('BuyClosets', ({ parts, query }) => {
    const role = kinds.get(kind ?? parts.kind ?? '');
    const search = named(query, Object.keys(BUY_CLOSETS_PARAMS));
    return { ...BUY_CLOSETS_PARAMS, ...search, ...(role && { role }) };
  });
