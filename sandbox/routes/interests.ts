/*
 * Reads and replaces the sub-categories, sizes and brands that a user follows. They are kept in
 * one flat list on the user, where `related_class` tells the three kinds apart. Reading works for
 * any user id, while writing changes only the member who calls.
 */
import { member, open } from '../core/call';
import { id, list, oneOf, optional, record, text } from '../core/fields';
import { refuse } from '../core/refuse';

const size = record({
  size: id,
  size_type: oneOf('top', 'bottom', 'shoes'),
  category: oneOf('Mujer', 'Hombre', 'Kids'),
});

/** What a user likes to see: sub-categories, sizes, brands. */
export const interests = [
  open('GET /users/{id}/profiles', {}, ({ market, path }) => {
    const user = market.users.get(path.id);
    if (!user) throw refuse(404, 'No such user');
    return user.interests;
  }),
  member(
    'POST /users/profiles',
    {
      body: { subCategories: optional(list(text)), sizes: optional(list(size)), brands: optional(list(id)) },
    },
    ({ me, body }) => {
      // A kind that is missing from the body stays undefined, unlike an empty list, which becomes
      // an empty array. The loop below depends on that difference.
      const groups = {
        SubCategory: body.subCategories?.map((related_entity) => ({ related_entity })),
        Size: body.sizes?.map((one) => ({
          related_entity: one.size,
          size_type: one.size_type,
          category: { name: one.category },
        })),
        Brand: body.brands?.map((related_entity) => ({ related_entity })),
      };
      for (const related_class of ['SubCategory', 'Size', 'Brand'] as const) {
        const chosen = groups[related_class]?.map((one) => ({ related_class, ...one }));
        if (!chosen) continue;
        // Replaces one kind and keeps the others. Sending `brands: []` therefore removes her
        // brands, while leaving `brands` out keeps them.
        me.interests = [...me.interests.filter((one) => one.related_class !== related_class), ...chosen];
      }
      return me.interests;
    },
  ),
];
