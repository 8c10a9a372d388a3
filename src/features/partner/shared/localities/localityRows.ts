import type { LocalityRecord, ProvinceRecord } from '~/base/records/shipping';

export interface PlaceRow {
  key: number;
  province?: ProvinceRecord;
  locality?: LocalityRecord;
}

/**
 * The localities where a member can hand over or receive garments, one in each row. The rows show the `saved` ones
 * until she changes something: then they are her `own`, and newly loaded ones don't overwrite them.
 */
export function localityRows(
  saved: readonly LocalityRecord[] = [],
  own: PlaceRow[] | undefined,
  setOwn: (rows: PlaceRow[]) => void,
) {
  const rows: PlaceRow[] =
    own ??
    (saved.length
      ? saved.map((locality, key) => ({ key, province: locality.state, locality }))
      : [{ key: 0 }]);
  const last = rows.at(-1)!;
  const canAdd = !!last.province && !!last.locality;
  return {
    rows,
    /** In the order of the rows. A locality that is in two rows is included twice. */
    ids: rows.flatMap(({ locality }) => locality?.id ?? []),
    change: (changed: PlaceRow) => setOwn(rows.map((row) => (row.key === changed.key ? changed : row))),
    remove: ({ key }: PlaceRow) => setOwn(rows.filter((row) => row.key !== key)),
    add: () => canAdd && setOwn([...rows, { key: Math.max(...rows.map(({ key }) => key)) + 1 }]),
  };
}
export type LocalityRowsState = ReturnType<typeof localityRows>;
