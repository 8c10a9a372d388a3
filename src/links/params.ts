import {
  BUY_CLOSETS_PARAMS,
  BUY_PRODUCTS_PARAMS,
  type ClosetListingParams,
  type ProductListingParams,
} from '../base/listings';
import type { ClosetTab } from '../base/labels/closets';
import type { CategoryNode } from '../base/records/catalogue';
import type { ClosetType } from '../base/roles';
import { freshKey } from '../navigation/freshKey';
import type { LinkQuery } from './address';

/** Everything from which the params of a screen can be built. */
export interface Found<Names extends string = string> {
  /** The named parts of the link's path. */
  parts: Record<Names, string>;
  query: LinkQuery;
  categories: CategoryNode[] | null;
}

/** The named parts as params. */
export type Captured<Names extends string> = {
  [Name in Names]: Name extends `${string}Id` ? number : string;
};

/** Ids become numbers, as everywhere in the app. A username stays a text, because it may be "2024". */
const valueOf = (name: string, text: string) =>
  name !== 'username' && /^\d{1,15}$/.test(text) ? Number(text) : text;

export const captured = <Names extends string>({ parts }: Found<Names>) =>
  Object.fromEntries(
    Object.entries<string>(parts).map(([name, text]) => [name, valueOf(name, text)]),
  ) as Captured<Names>;

/** Opens a new page, instead of going back to an open page of the same screen. */
export const newPage = <Names extends string>(found: Found<Names>) => ({
  ...captured(found),
  key: freshKey(),
});

/** Loads the product again, because the link may come from a notification about its new price. */
export const freshProduct = (found: Found<'productId'>) => ({ ...newPage(found), shouldRefresh: true });

/** Opens the page on this tab, even if it is already open on another one. */
export const tab =
  <Tab extends string>(name: Tab) =>
  () => ({ tab: name });

/** Opens a new page for a closet, on this tab. */
export const closetTab =
  (name: ClosetTab) =>
  <Names extends 'userId' | 'username'>(found: Found<Names>) => ({ ...newPage(found), tab: name });

export const inbox = (userType: 'seller' | 'buyer') => () => ({ userType, key: freshKey() });

/** Opens the help menu with the live chat over it, even if the help menu is already open. */
export const openChat = () => ({
  screen: 'HelpMainMenu' as const,
  params: { openChat: true },
  key: freshKey(),
});

/**
 * Picks only the given names from a query. Anybody can write a link, so a screen must get no other params from
 * it.
 */
const named = (query: LinkQuery, names: readonly string[]) =>
  Object.fromEntries(Object.entries(query).filter(([name]) => names.includes(name)));
/** Leaves out a name that the query has twice. */
export const fromQuery =
  <Name extends string>(...names: Name[]) =>
  ({ query }: Found<never>) => {
    const found = Object.entries(named(query, names));
    return Object.fromEntries(found.filter(([, value]) => typeof value === 'string')) as {
      [N in Name]?: string;
    };
  };

/** A screen inside a navigator. */
export const screen =
  <Name extends string>(name: Name) =>
  () => ({ screen: name });
/** The same with its params. Also for the screens that read their values from `params.params`. */
export const screenWith =
  <Name extends string, Names extends string, Params>(
    name: Name,
    getParams: (found: Found<Names>) => Params,
  ) =>
  (found: Found<Names>) => ({ screen: name, params: getParams(found) });

export const productSearch = ({ query }: Found<never>): ProductListingParams =>
  named(query, Object.keys(BUY_PRODUCTS_PARAMS));
export const products = <Names extends string>(getParams: (found: Found<Names>) => ProductListingParams) =>
  screenWith('BuyProducts', (found: Found<Names>) => ({ ...BUY_PRODUCTS_PARAMS, ...getParams(found) }));

/** The ids of the categories in the path. If one isn't in the category tree, it and those after it are null. */
export const categories = ({ parts, categories: tree }: Found) => {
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

const kinds = new Map<string, ClosetType>([
  ['premium', 'ROLE_PREMIUM'],
  ['vip', 'ROLE_VIP'],
  ['celebrities', 'ROLE_CELEBRITY'],
  ['showrooms', 'ROLE_SHOWROOM'],
]);

/** The list of closets of this kind, or of the kind in the path. */
export const closets = (kind?: string) =>
  screenWith('BuyClosets', ({ parts, query }: Found): ClosetListingParams => {
    const role = kinds.get(kind ?? parts.kind ?? '');
    const search = named(query, Object.keys(BUY_CLOSETS_PARAMS));
    return { ...BUY_CLOSETS_PARAMS, ...search, ...(role && { role }) };
  });
