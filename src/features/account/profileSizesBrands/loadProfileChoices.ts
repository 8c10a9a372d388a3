/*
 * Combines four requests into the data for the form: the options to show, and the ids among them
 * that are already chosen. Earlier choices come from the stored profiles and from the user's own
 * record.
 */
import { sizeChoice, storedIds, storedSize } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { userService } from '~/state/users/service';

/**
 * Loads what the user can choose and what she has chosen. Resolves to undefined if any part is missing, because
 * saving the form would then delete her earlier choices.
 */
export async function loadProfileChoices(user: UserRecord) {
  const [tree, sizes, stored, brands] = await Promise.all([
    profileOptions.categories(),
    profileOptions.sizes(),
    ask(
      () => userService.getProfiles(user.id),
      (body) => list(body, 'related_entity'),
    ).then(({ body }) => body),
    profileOptions.brands(),
  ]);
  // An empty list of options counts as a failure, but an empty `stored` passes, because a user may
  // not have chosen anything yet.
  if (!tree?.length || !sizes?.length || !stored || !brands?.length) return undefined;

  // Brands in the user's record win over those in the profiles. Ids are compared as text.
  const ownBrands = user.brands?.length
    ? user.brands.map(({ id }) => String(id))
    : storedIds(stored, 'Brand');
  // The kind "Calzado" under "Mujer" becomes "Mujer > Calzado".
  const interests = tree.flatMap((top) =>
    top.sub_categories.map(({ id, name }) => ({ id, name: `${top.name} > ${name}` })),
  );
  const liked = storedIds(stored, 'SubCategory');
  // The chosen ids are filtered from the options, so they have the options' order and type, and an
  // id that isn't offered drops out.
  return {
    brands,
    interests,
    sizes,
    chosen: {
      brands: brands.map(({ id }) => id).filter((id) => ownBrands.includes(String(id))),
      interests: interests.map(({ id }) => id).filter((id) => liked.includes(id)),
      sizes: sizeChoice((row) => storedSize(row, sizes, stored, user)?.id),
    },
  };
}

export type ProfileChoices = NonNullable<Awaited<ReturnType<typeof loadProfileChoices>>>;
