import { useEffect, useEffectEvent } from 'react';
import { usePages, type Pages } from '~/blocks/pages/usePages';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMyOfferProducts, getMyProducts } from '~/state/profile/ownProductCreators';
import type { TabRow } from './tabs';

const PAGE = 20;

/** What is asked for, as the store keeps it with the answer. */
function searchOf({ statuses = [] }: TabRow, words: string): string {
  const named = words && `&query=${encodeURIComponent(words)}`;
  return statuses.map((status) => `&status[]=${status}`).join('') + named;
}

interface OwnProducts {
  /** What the store holds for these words; it may still hold the answer to others. */
  products: ProductRecord[];
  isKept: boolean;
  pages: Pages;
}

const NOTHING: ProductRecord[] = [];

/** The products of a tab, as far as they are loaded. */
export function useOwnProducts(tab: TabRow, words: string): OwnProducts {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ profile }) => profile[tab.name]);
  const total = useAppSelector(({ auth }) => auth.totals_myproducts[tab.name]);
  const search = searchOf(tab, words);
  const isKept = held.search === search;
  const products = isKept ? held.products : NOTHING;

  const pages = usePages({
    ask: (page, append, rows) =>
      dispatch(
        tab.statuses
          ? getMyProducts(page, rows, search, tab.name, append)
          : getMyOfferProducts(page, rows, append),
      ),
    hasMore: (last, rows) => !getMyProducts.done.match(last) || last.payload.products.length === rows,
    held: products.length,
    size: PAGE,
    isKept,
  });
  const isOld = isKept && held.isOld;
  const renew = useEffectEvent(pages.renew);
  useEffect(() => {
    if (isOld) void renew();
  }, [isOld]);
  const hasMore = total === undefined || products.length < total;
  return { products, isKept, pages: { ...pages, more: () => (hasMore ? pages.more() : undefined) } };
}
