import type { Id } from './address';
import type { UserProfileRecord, UserRecord } from './records/account';
import type { SizeRecord } from './records/catalogue';

export const GROUPS = ['Mujer', 'Hombre', 'Kids'] as const;
export type Group = (typeof GROUPS)[number];

/** Where a size is worn: what says so of a size, of a stored choice, and the place of a woman's in her own record. */
const kinds = [
  { option: 'optionUserTop', type: 'top', own: 'size_top' },
  { option: 'optionUserBottom', type: 'bottom', own: 'size_bottom' },
  { option: 'optionUserShoes', type: 'shoes', own: 'size_shoes' },
] as const;

export type SizeKey = `${(typeof kinds)[number]['option']}${Group}`;
/** One size for each of nine rows, or none. */
export type SizeChoice = Record<SizeKey, number | null>;

export const sizeRows = GROUPS.flatMap((group) =>
  kinds.map((kind) => ({ ...kind, group, key: `${kind.option}${group}` as SizeKey })),
);
export type SizeRow = (typeof sizeRows)[number];

/** What can be chosen in a row. */
export const sizesFor = ({ option, group }: SizeRow, sizes: readonly SizeRecord[]): SizeRecord[] =>
  sizes.filter((size) => size[option] && size.category === group);

type Own = Pick<UserRecord, 'size_top' | 'size_bottom' | 'size_shoes'>;

/** What is stored for a row. A woman's size may stand in her own record alone. */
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

/** The size that `idOf` tells for each row. */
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

/** A woman's sizes, as her own record takes them. */
export const ownSizes = (sizes: SizeChoice) => ({
  sizeTop: sizes.optionUserTopMujer,
  sizeBottom: sizes.optionUserBottomMujer,
  sizeShoes: sizes.optionUserShoesMujer,
});

/** The choices as the server stores them. A group that is null stays as it is there. */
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
