import { useRef } from 'react';
import type { LocalityRecord } from '~/base/records/shipping';
import { useAppDispatch } from '~/state/hooks';
import { getRegions } from '~/state/shipping/creators';

/**
 * Returns a function that loads the localities of a province. It requests each province only once while the page is
 * open. `asker` identifies the row, because several rows can load localities at the same time.
 */
export function useLocalitiesOf() {
  const dispatch = useAppDispatch();
  const known = useRef(new Map<number, LocalityRecord[]>());
  return async (province: number, asker: string) => {
    if (!known.current.has(province)) {
      const last = await dispatch(getRegions(province, {}, asker));
      if (!getRegions.done.match(last)) return undefined;
      known.current.set(province, last.regionStruct);
    }
    return known.current.get(province);
  };
}
export type LocalitiesOf = ReturnType<typeof useLocalitiesOf>;
