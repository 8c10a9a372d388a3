import type { Id } from './address';
import type { UserProfileRecord, UserRecord } from './records/account';
import type { SizeRecord } from './records/catalogue';

export const GROUPS = ['Mujer', 'Hombre', 'Kids'] as const;
type Group = (typeof GROUPS)[number];

/**
 * The parts of the body, each by its name in a `SizeRecord` (`option`), in a stored choice (`type`) and in a
 * `UserRecord` (`own`), which only has women's sizes.
 */
const kinds = [
  { option: 'optionUserTop', type: 'top', own: 'size_top' },
  { option: 'optionUserBottom', type: 'bottom', own: 'size_bottom' },
  { option: 'optionUserShoes', type: 'shoes', own: 'size_shoes' },
] as const;

type SizeKey = `${(typeof kinds)[number]['option']}${Group}`;
/** The id of the size chosen in each of the nine rows, or null. */
export type SizeChoice = Record<SizeKey, number | null>;

export const sizeRows = GROUPS.flatMap((group) =>
  kinds.map((kind) => ({ ...kind, group, key: `${kind.option}${group}` as SizeKey })),
);
export type SizeRow = (typeof sizeRows)[number];

/** The sizes that can be chosen in a row. */
export const sizesFor = ({ option, group }: SizeRow, sizes: readonly SizeRecord[]): SizeRecord[] =>
  sizes.filter((size) => size[option] && size.category === group);

type Own = Pick<UserRecord, 'size_top' | 'size_bottom' | 'size_shoes'>;

/** The stored size of a row. A woman's size may only be in her `UserRecord`. */
export function storedSize(
  row: SizeRow,
  sizes: readonly SizeRecord[],
  entries: readonly UserProfileRecord[],
  own: Own,
): Pick<SizeRecord, 'id' | 'name'> | undefined {
  const offered = sizesFor(row, sizes);
  const stored = entries
    .filter((entry) => entry.category?.name === row.group && entry.size_type === row.type)
    .map((entry) => offered.find(({ id }) => String(id) === String(entry.related_entity)))
    .find(Boolean);
  return stored ?? (row.group === 'Mujer' ? (own[row.own] ?? undefined) : undefined);
}

/** Calls `idOf` for each row and collects the sizes. */
export const sizeChoice = (idOf: (row: SizeRow) => number | undefined): SizeChoice =>
  Object.fromEntries(sizeRows.map((row) => [row.key, idOf(row) ?? null])) as SizeChoice;

/** The ids of the stored sub-categories, or brands. */
export const storedIds = (
  entries: readonly UserProfileRecord[],
  kind: UserProfileRecord['related_class'],
): string[] =>
  entries
    .filter(({ related_class }) => related_class === kind)
    .map(({ related_entity }) => String(related_entity));

/** The women's sizes, under the names that the request to change a profile has for them. */
export const ownSizes = (sizes: SizeChoice) => ({
  sizeTop: sizes.optionUserTopMujer,
  sizeBottom: sizes.optionUserBottomMujer,
  sizeShoes: sizes.optionUserShoesMujer,
});

/** The body of the request that stores the choices. Whatever is null stays unchanged on the server. */
export const transformProfilesData = (
  subCategories: readonly Id[] | null,
  sizes: SizeChoice | null,
  brands: readonly Id[] | null,
) => ({
  ...(subCategories && { subCategories }),
  ...(sizes && {
    sizes: sizeRows.flatMap(({ key, type, group }) =>
      sizes[key] === null ? [] : { size: sizes[key], size_type: type, category: group },
    ),
  }),
  ...(brands && { brands }),
});
