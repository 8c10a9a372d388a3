import { MINUTE, stillRuns } from '~/base/dates';
import type { ProductRecord } from '~/base/records/product';

/** One part of the seller's own products, as far as it is loaded. */
export interface Tab {
  products: ProductRecord[];
  /** What was asked for: "&status[]=STATUS_LIVE&query=saco". None while nothing is loaded. */
  search?: string;
  /** How many there were on the server when they were last counted, less those that the seller took out since. */
  total?: number;
  /** When it was loaded, in milliseconds. */
  readAt?: number;
  /** Others have changed it since. What it holds stays in view until it has come anew. */
  isOld?: boolean;
}
const empty: Tab = { products: [], search: undefined };
export const emptyTabs = {
  sellingProducts: empty,
  reservedProducts: empty,
  saleProducts: empty,
  pendingProducts: empty,
  rejectedProducts: empty,
  pausedProducts: empty,
  soldProducts: empty,
};
export type MyProductsTab = keyof typeof emptyTabs;

/** A tab after a change. Without products it has to be loaded again: others may wait on the server. */
export const withProducts = (tab: Tab, products: ProductRecord[]): Tab =>
  products.length ? { ...tab, products } : empty;

/** What the seller looked for by name: a product that comes in from elsewhere may not belong there. */
export const isSearched = ({ search = '' }: Tab): boolean => search.includes('&query=');

/** Longer a list isn't trusted: a product may have changed while their number stayed. */
const FRESH = 3 * MINUTE;

/** A tab after the server's count. */
export function withCount(tab: Tab, total?: number): Tab {
  const { products, search, total: before = total, readAt } = tab;
  if (total === undefined || search === undefined) return tab;
  const isOld = total !== before || total < products.length || !stillRuns(readAt, FRESH);
  return { ...tab, total, isOld: isOld || !!tab.isOld };
}

export const without = <One extends { id: number }>(list: One[], id: number): One[] =>
  list.filter((one) => one.id !== id);

/** A tab that the seller took a product out of. */
export function withoutProduct(tab: Tab, id: number): Tab {
  const products = without(tab.products, id);
  if (products.length === tab.products.length) return tab;
  return withProducts({ ...tab, total: tab.total && tab.total - 1 }, products);
}

/** A new product stands first. A list that holds none stays so: it is loaded whole when its tab is shown. */
export const withNew = (list: ProductRecord[], product: ProductRecord): ProductRecord[] =>
  list.length ? [product, ...without(list, product.id)] : list;

/**
 * The same for one that came from another tab, which counted `total` products before. While some of them wait on
 * the server, the last one joins them, so that the list stays a number of whole pages.
 */
export function withMoved(list: ProductRecord[], product: ProductRecord, total: number): ProductRecord[] {
  const next = withNew(list, product);
  return list.length < next.length && list.length < total ? next.slice(0, -1) : next;
}

/** After a yes to its best offer, or another price for it: for 48 hours it costs that. */
export function agreed(
  { offers: [offer] }: ProductRecord,
  since: string,
  counter?: number,
): Partial<ProductRecord> {
  if (!offer) return {};
  const accepted = { ...offer, status: 'STATUS_LIVE', value_counter: counter, date_edited: since } as const;
  return { offers: [accepted], final_price: counter ?? offer.value };
}

/** What a new price changes. The original one stays only where the price had been lowered. */
export const newPrice = (
  { original_price, selling_price }: ProductRecord,
  value: number,
): Partial<ProductRecord> => ({
  original_price: original_price === selling_price ? value : original_price,
  selling_price: value,
  final_price: value,
});
