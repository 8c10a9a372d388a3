import { useState } from 'react';
import type { LocalityRecord, ProvinceRecord } from '~/base/records/shipping';

export interface PlaceRow {
  key: number;
  province?: ProvinceRecord;
  locality?: LocalityRecord;
}

/**
 * The localities where somebody meets the other side, one in each row. The rows are the saved ones until she touches
 * them: what comes later changes nothing of hers.
 */
export function useLocalityRows(saved: readonly LocalityRecord[] = []) {
  const [own, setOwn] = useState<PlaceRow[]>();
  const rows: PlaceRow[] =
    own ??
    (saved.length
      ? saved.map((locality, key) => ({ key, province: locality.state, locality }))
      : [{ key: 0 }]);
  const last = rows.at(-1)!;
  const canAdd = !!last.province && !!last.locality;
  return {
    rows,
    /** In the order of the rows; one that stands in two of them comes twice. */
    ids: rows.flatMap(({ locality }) => locality?.id ?? []),
    change: (changed: PlaceRow) => setOwn(rows.map((row) => (row.key === changed.key ? changed : row))),
    remove: ({ key }: PlaceRow) => setOwn(rows.filter((row) => row.key !== key)),
    add: () => canAdd && setOwn([...rows, { key: Math.max(...rows.map(({ key }) => key)) + 1 }]),
  };
}
export type LocalityRowsState = ReturnType<typeof useLocalityRows>;
