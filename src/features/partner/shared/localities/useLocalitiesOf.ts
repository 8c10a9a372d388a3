import { useRef } from 'react';
import type { LocalityRecord } from '~/base/records/shipping';
import { useAppDispatch } from '~/state/hooks';
import { getRegions } from '~/state/shipping/creators';

/** Asks for the localities of a province, once for as long as the page is open. `asker` is the row that wants them. */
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
