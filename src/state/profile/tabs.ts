import { MINUTE, stillRuns } from '~/base/dates';
import type { MyProductsTab } from '~/base/labels/products';
import type { ProductRecord } from '~/base/records/product';

/** A tab of "Mis productos", with the products that are loaded. */
export interface Tab {
  products: ProductRecord[];
  /** The query with which the products were loaded: "&status[]=STATUS_LIVE&query=saco". */
  search?: string;
  /** The number of products at the server's last count, minus those that the seller has removed since. */
  total?: number;
  /** When the first page was loaded, in milliseconds. */
  readAt?: number;
  /** The products may have changed on the server. The page shows them until they are loaded again. */
  isOld?: boolean;
}
const empty: Tab = { products: [], search: undefined };
export const emptyTabs: Record<MyProductsTab, Tab> = {
  sellingProducts: empty,
  reservedProducts: empty,
  saleProducts: empty,
  pendingProducts: empty,
  rejectedProducts: empty,
  pausedProducts: empty,
  soldProducts: empty,
};
export type { MyProductsTab };

/** The tab with other products. An empty tab is reset and then loaded again: the server may have more. */
export const withProducts = (tab: Tab, products: ProductRecord[]): Tab =>
  products.length ? { ...tab, products } : empty;

/** Whether the tab shows the result of a search by name. A product from another tab may not belong there. */
export const isSearched = ({ search = '' }: Tab): boolean => search.includes('&query=');

/** After this time a tab is loaded again even if its total is the same: a product may have changed. */
const FRESH = 3 * MINUTE;

/** The tab after the server's count. If the total isn't as expected, the tab has to be loaded again. */
export function withCount(tab: Tab, total?: number): Tab {
  const { products, search, total: before = total, readAt } = tab;
  if (total === undefined || search === undefined) return tab;
  const isOld = total !== before || total < products.length || !stillRuns(readAt, FRESH);
  return { ...tab, total, isOld: isOld || !!tab.isOld };
}

export const without = <One extends { id: number }>(list: One[], id: number): One[] =>
  list.filter((one) => one.id !== id);

/** The tab after the seller has removed a product from it. */
export function withoutProduct(tab: Tab, id: number): Tab {
  const products = without(tab.products, id);
  if (products.length === tab.products.length) return tab;
  return withProducts({ ...tab, total: tab.total && tab.total - 1 }, products);
}

/** Puts a new product first. An empty list stays empty: it is loaded from the server when its tab opens. */
export const withNew = (list: ProductRecord[], product: ProductRecord): ProductRecord[] =>
  list.length ? [product, ...without(list, product.id)] : list;

/**
 * The same for a product from another tab. `total` is the number of products that the server had for this
 * list before. If not all of them are loaded, the last one is dropped, so that the list still ends with a
 * whole page.
 */
export function withMoved(list: ProductRecord[], product: ProductRecord, total: number): ProductRecord[] {
  const next = withNew(list, product);
  return list.length < next.length && list.length < total ? next.slice(0, -1) : next;
}

/**
 * The fields that change when the seller accepts the best offer, or answers it with the price `counter`: for
 * 48 hours the product costs that.
 */
export function agreed(
  { offers: [offer] }: ProductRecord,
  since: string,
  counter?: number,
): Partial<ProductRecord> {
  if (!offer) return {};
  const accepted = { ...offer, status: 'STATUS_LIVE', value_counter: counter, date_edited: since } as const;
  return { offers: [accepted], final_price: counter ?? offer.value };
}

/** The fields that a new price changes. The original price changes too, unless the product is reduced. */
export const newPrice = (
  { original_price, selling_price }: ProductRecord,
  value: number,
): Partial<ProductRecord> => ({
  original_price: original_price === selling_price ? value : original_price,
  selling_price: value,
  final_price: value,
});
