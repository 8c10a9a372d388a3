/*
 * Builds the sizes from a table of scales and selects from them by scale or for a user's profile.
 * Sizes are merged by name: one that occurs in several scales is a single object with a single id,
 * and its `worn` tells which groups can choose it and for what. `sizesOf` and `userSizes` work on
 * the list that `sizes` has made.
 */
import type { SizeRecord } from '~/base/records/catalogue';
import type { Size } from './model';
import type { NewId } from './reference';

type Group = NonNullable<SizeRecord['category']>;
type Option = 'top' | 'bottom' | 'shoes';

const scales = {
  womenClothes: ['Mujer', ['top', 'bottom'], 'XXS,XS,S,M,L,XL,XXL,3XL'],
  womenBottoms: ['Mujer', ['bottom'], '24,26,28,30,32,34,36,38,40,42,44'],
  womenShoes: ['Mujer', ['shoes'], '34,35,36,37,38,39,40,41'],
  menClothes: ['Hombre', ['top', 'bottom'], 'S,M,L,XL,XXL'],
  menBottoms: ['Hombre', ['bottom'], '38,40,42,44,46,48,50'],
  menShoes: ['Hombre', ['shoes'], '39,40,41,42,43,44,45'],
  babies: ['Kids', ['top', 'bottom'], '0-3 meses,3-6 meses,6-12 meses'],
  children: ['Kids', ['top', 'bottom'], '2,4,6,8,10,12,14'],
  childrenShoes: ['Kids', ['shoes'], '18,20,22,24,26,28,30,32,34'],
  one: [null, [], 'Único'],
} as const satisfies Record<string, [Group | null, readonly Option[], string]>;
export type Scale = keyof typeof scales;

export function sizes(newId: NewId): Size[] {
  const found = new Map<string, Size>();
  for (const [group, options, names] of Object.values(scales)) {
    for (const name of names.split(',')) {
      // M is in the scales for women and for men but takes only one id; the second time, the entry
      // already in the map is extended.
      const size = found.get(name) ?? { id: newId(), name, worn: {} };
      // Options from several scales of a group add up: 38 is in `womenBottoms` and `womenShoes`,
      // so its `worn.Mujer` becomes bottom and shoes. Único has no group, keeps an empty `worn`
      // and so gets no record from `userSizes`.
      if (group) size.worn[group] = [...new Set([...(size.worn[group] ?? []), ...options])];
      found.set(name, size);
    }
  }
  // A Map keeps the order of insertion, and `userSizes` relies on it: its stable sort ranks every
  // name that isn't a number as 0, which leaves XXS to 3XL in the order of the table.
  return [...found.values()];
}

export function sizesOf(all: Size[], scale: Scale): Size[] {
  const names = scales[scale][2].split(',');
  // The result keeps the order of `all`, not that of the scale.
  return all.filter((size) => names.includes(size.name));
}

/** Letters first, then numbers. */
const rank = ({ name }: { name: string }) => Number(name) || 0;

/** One record for each size and group (women, men, children), the smallest size first. */
export const userSizes = (all: Size[]): SizeRecord[] =>
  all
    .toSorted((a, b) => rank(a) - rank(b))
    .flatMap(({ id, name, worn }) =>
      Object.entries(worn).map(([group, options]) => ({
        id,
        name,
        category: group as Group,
        optionUserTop: options.includes('top'),
        optionUserBottom: options.includes('bottom'),
        optionUserShoes: options.includes('shoes'),
      })),
    );
