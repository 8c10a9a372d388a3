import { useEffect, useEffectEvent } from 'react';
import { usePages, type Pages } from '~/blocks/pages/usePages';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMyOfferProducts, getMyProducts } from '~/state/profile/ownProductCreators';
import type { TabRow } from './tabs';

const PAGE = 20;

/** The query of the request. The store keeps it together with the response. */
function searchOf({ statuses = [] }: TabRow, words: string): string {
  const named = words && `&query=${encodeURIComponent(words)}`;
  return statuses.map((status) => `&status[]=${status}`).join('') + named;
}

interface OwnProducts {
  /** Empty while the store has no response for this tab and these words. */
  products: ProductRecord[];
  /** Whether the store has that response. */
  isKept: boolean;
  pages: Pages;
}

const NOTHING: ProductRecord[] = [];

/** Loads the products of a tab whose names contain `words`, page by page. */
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
