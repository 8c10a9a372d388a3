import type { UserRecord } from '~/base/records/account';
import type { SizeRecord } from '~/base/records/catalogue';

const categories = ['Mujer', 'Hombre', 'Kids'] as const;
/** Where a size is worn: what says so of a size, and the user's own one. */
const slots = [
  { slot: 'top', option: 'optionUserTop', own: 'size_top' },
  { slot: 'bottom', option: 'optionUserBottom', own: 'size_bottom' },
  { slot: 'shoes', option: 'optionUserShoes', own: 'size_shoes' },
] as const;
export type Slot = (typeof slots)[number]['slot'];

/** The names of nine sizes, empty where none was chosen. A woman's may stand in the user's record alone. */
export function sizesOf(user: UserRecord, sizes: readonly SizeRecord[] = []) {
  const chosen = (category: string, { slot, option }: (typeof slots)[number]) =>
    user.user_profiles
      ?.filter((entry) => entry.category?.name === category && entry.size_type === slot)
      .map(({ related_entity }) =>
        sizes.find(
          (size) => String(size.id) === String(related_entity) && size.category === category && size[option],
        ),
      )
      .find(Boolean)?.name;
  return categories.map((category) => ({
    category,
    cells: slots.map((one) => ({
      slot: one.slot,
      size: chosen(category, one) ?? (category === 'Mujer' ? user[one.own]?.name : undefined) ?? '',
    })),
  }));
}
