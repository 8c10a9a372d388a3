/*
 * Shows what a user likes and lets a member change her own likes. The list by user id gives whole
 * product records in pages, while the member's own list gives the bare ids of everything she
 * likes, unfiltered and unpaged. Adding and removing share `like`, told apart by its last
 * argument.
 */
import { anyone, member } from '../core/call';
import { pageOf, paging } from '../core/paging';
import { theProduct, theUser } from '../data/find';
import { productRecord } from '../data/productRecords';
import { isShown } from '../data/products';
import { like } from '../data/social';

export const favourites = [
  anyone('GET /users/{id}/favourite', { query: paging }, ({ market, path, query }) => {
    // Map keys come in insertion order, so reversing them puts the latest like first. The filter
    // runs before the paging, so hidden products take no places on a page.
    const newestFirst = [...theUser(market, path.id).favourites.keys()].filter(isShown).reverse();
    return pageOf(newestFirst, query).map((product) => productRecord(market, product));
  }),
  member('GET /users/{user}/favourite/list', {}, ({ me }) =>
    [...me.favourites.keys()].map(({ id }) => ({ id })),
  ),
  member('POST /users/{user}/favourites/{productId}/products', {}, ({ me, market, path }) =>
    like(me, theProduct(market, path.productId), true),
  ),
  member('DELETE /users/{user}/favourites/{productId}/product', {}, ({ me, market, path }) =>
    like(me, theProduct(market, path.productId), false),
  ),
];
