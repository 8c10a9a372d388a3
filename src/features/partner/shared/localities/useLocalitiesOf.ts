import { useRef } from 'react';
import type { LocalityRecord } from '~/base/records/shipping';
import { useAppDispatch } from '~/state/hooks';
import { getRegions } from '~/state/shipping/creators';

/**
 * Returns a function that loads the localities of a province. It requests each province only once while the page is
 * open.
 */
export function useLocalitiesOf() {
  const dispatch = useAppDispatch();
  const known = useRef(new Map<number, LocalityRecord[]>());
  return async (province: number) => {
    if (!known.current.has(province)) {
      const { body: localities } = await dispatch(getRegions(province));
      if (!localities) return undefined;
      known.current.set(province, localities);
    }
    return known.current.get(province);
  };
}
export type LocalitiesOf = ReturnType<typeof useLocalitiesOf>;
