import { sizeChoice, storedIds, storedSize } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import { brandService } from '~/state/brand/service';
import { catalogService } from '~/state/category/service';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { sizeService } from '~/state/size/service';
import { userService } from '~/state/users/service';

/** What a user can choose, and what she has chosen. Nothing unless all of it came: what is missing would be erased. */
export async function loadProfileChoices(user: UserRecord) {
  const [tree, sizes, entries, brands] = await Promise.all([
    ask(catalogService.getCategoryHerarchy, list),
    ask(sizeService.getUserSizes, list),
    ask(() => userService.getProfiles(user.id), list),
    ask(() => brandService.getBrands(), list),
  ]);
  if (!tree.body || !sizes.body || !entries.body || !brands.body) return undefined;

  const stored = entries.body;
  const ownBrands = user.brands?.length
    ? user.brands.map(({ id }) => String(id))
    : storedIds(stored, 'Brand');
  const interests = tree.body.flatMap((top) =>
    top.sub_categories.map(({ id, name }) => ({ id, name: `${top.name} > ${name}` })),
  );
  const liked = storedIds(stored, 'SubCategory');
  return {
    brands: brands.body,
    interests,
    sizes: sizes.body,
    chosen: {
      brands: brands.body.map(({ id }) => id).filter((id) => ownBrands.includes(String(id))),
      interests: interests.map(({ id }) => id).filter((id) => liked.includes(id)),
      sizes: sizeChoice((row) => storedSize(row, sizes.body, stored, user)?.id),
    },
  };
}

export type ProfileChoices = NonNullable<Awaited<ReturnType<typeof loadProfileChoices>>>;
