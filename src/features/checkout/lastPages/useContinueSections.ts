import { useEffect, useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { ask, isFailure } from '~/state/core/ask';
import { getHomeContinue, itemsOf } from '~/state/home/creators';
import type { ContinueSection } from '~/state/home/families';
import { homeService } from '~/state/home/service';
import { useAppDispatch } from '~/state/hooks';

/** Loads the rows of `KeepShoppingCarousels`: first their titles, then their products. */
export function useContinueSections() {
  const dispatch = useAppDispatch();
  const [sections, setSections] = useState<(ContinueSection & { products?: ProductRecord[] })[]>([]);
  useEffect(() => {
    const load = async () => {
      const last = await dispatch(getHomeContinue());
      if (!getHomeContinue.done.match(last)) return;
      const { response: found } = last;
      setSections(found);
      const rows = await Promise.all(
        found.map(({ source }) =>
          ask(
            () => homeService.getHomeContinueSource<ProductRecord>(source),
            (body) => itemsOf(body, 'user', 'size'),
          ),
        ),
      );
      const isWhole = !rows.some(isFailure);
      setSections(found.map((section, i) => ({ ...section, products: (isWhole && rows[i]?.body) || [] })));
    };
    void load();
  }, [dispatch]);
  return sections;
}
