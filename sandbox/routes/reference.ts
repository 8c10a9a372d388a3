/*
 * Serves the lists that fill choices in the app, read straight from the market without changing
 * it. Brands and the sizes of `named` are cut down to small records, while the category tree, tags
 * and colours go out as they are. The filter for brands is itself the name of the brand's field to
 * test, so 'featured' keeps brands whose `featured` is truthy.
 */
import { open } from '../core/call';
import { oneOf, optional } from '../core/fields';
import { tagsOf } from '../data/categories';
import { found } from '../data/find';
import type { Brand } from '../data/model';
import { brandPicture } from '../data/photos';
import { userSizes } from '../data/sizes';

/**
 * A brand without an emblem gets null for its media, not an object without a picture.
 */
const brandRecord = ({ id, name, emblem }: Brand) => ({
  id,
  name,
  media: emblem ? { brand_medium: brandPicture(emblem) } : null,
});
const named = ({ id, name }: { id: number; name: string }) => ({ id, name });

/** The lists that fill filters, menus and forms. */
export const reference = [
  open('GET /categories/tree', {}, ({ market }) => market.tree),
  open('GET /subsubcategories/{uuid}', {}, ({ market, path }) => {
    // The id in the path is that of the category's node. Sizes and tags depend on this kind, but
    // the brands sent with it are the full list.
    const kind = found(market.kinds.find(({ node }) => node.id === path.uuid));
    return {
      brands: market.brands.map(brandRecord),
      sizes: kind.sizes.map(named),
      tags: tagsOf(market.tags, kind),
    };
  }),
  open('GET /brands', { query: { filter: optional(oneOf('featured', 'popular')) } }, ({ market, query }) =>
    market.brands.filter((brand) => !query.filter || brand[query.filter]).map(brandRecord),
  ),
  open('GET /sizes/all', {}, ({ market }) => market.sizes.map(named)),
  open('GET /sizes', {}, ({ market }) => userSizes(market.sizes)),
  open('GET /sizes/v2', {}, ({ market }) => userSizes(market.sizes)),
  open('GET /tags', {}, ({ market }) => market.tags),
  open('GET /colors', {}, ({ market }) => market.colours),
];
