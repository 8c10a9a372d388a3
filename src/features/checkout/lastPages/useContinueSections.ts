/*
 * Loads the sections once on mount and sets the state twice: without products, so that the titles
 * show early, then with them. If the sections can't be loaded, the list stays empty.
 */
import { useEffect, useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { ask, isFailure } from '~/state/core/ask';
import { getHomeContinue, itemsOf } from '~/state/home/creators';
import { homeService, type ContinueSection } from '~/state/home/service';

/** Loads the rows of `KeepShoppingCarousels`: first their titles, then their products. */
export function useContinueSections() {
  const [sections, setSections] = useState<(ContinueSection & { products?: ProductRecord[] })[]>([]);
  useEffect(() => {
    const load = async () => {
      const { body: found } = await getHomeContinue();
      if (!found) return;
      setSections(found);
      const rows = await Promise.all(
        found.map(({ source }) =>
          ask(
            () => homeService.getHomeContinueSource<ProductRecord>(source),
            (body) => itemsOf(body, 'user', 'size'),
          ),
        ),
      );
      // One failed row empties them all: if 1 of 3 fails, each gets an empty list, which also ends
      // its loading state.
      const isWhole = !rows.some(isFailure);
      setSections(found.map((section, i) => ({ ...section, products: (isWhole && rows[i]?.body) || [] })));
    };
    void load();
  }, []);
  return sections;
}
