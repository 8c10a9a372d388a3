/*
 * Serves closets, which are users seen as sellers: search, recommendations, reviews, followers and
 * blocks. Follower and following lists share closetPage, and both rely on sets and maps keeping
 * the order in which entries were added. Requests that follow, unfollow or block go through other,
 * which refuses the user's own closet. A handler that returns nothing means success without a
 * body.
 */
import { anyone, member, open } from '../core/call';
import { flag, optional } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { refuse } from '../core/refuse';
import { closetFacets, closetFilters, findClosets } from '../data/closetSearch';
import { found, mustBeWelcome, theUser } from '../data/find';
import type { Market, User } from '../data/model';
import { tell } from '../data/notifications';
import { reviewRecord } from '../data/productRecords';
import { closetRecord, publicStats, runningPromotion } from '../data/records';
import { follow } from '../data/social';
import { findUser } from '../data/users';

const people = { ...paging, promotion: optional(flag) };

function closetPage(closets: Iterable<User>, owner: User, query: { page?: number; promotion?: boolean }) {
  // The spread makes a new array, so reversing it below leaves the stored order alone. The totals
  // ignore the filter: with 30 followers of whom 4 have a promotion, the items come from those 4
  // and the total stays 30.
  const wanted = [...closets].filter((one) => !query.promotion || runningPromotion(one));
  return {
    // The newest followers, or followed closets, come first.
    items: pageOf(wanted.reverse(), query).map(closetRecord),
    totals: { following: owner.following.size, followers: owner.followers.size },
  };
}

/**
 * Finds the closet and makes sure it isn't the user's own, so that nobody follows or blocks
 * herself.
 */
function other(market: Market, me: User, id: number): User {
  const user = theUser(market, id);
  if (user === me) throw refuse(400, 'This is your own closet');
  return user;
}

export const closets = [
  open('GET /users', { query: { ...paging, ...closetFilters } }, ({ market, query }) => {
    // The total and the facets are taken from all matches, not from the page that is returned.
    const closets = findClosets(market, query);
    return {
      items: pageOf(closets, query).map(closetRecord),
      total: closets.length,
      facets: closetFacets(market, closets),
    };
  }),
  member('GET /users/{user}/recommend', { query: paging }, ({ me, market, query }) => {
    // Leaves out the user herself and the closets she follows. This happens before paging, so the
    // pages have no gaps.
    const unknown = findClosets(market, {}).filter((user) => user !== me && !me.following.has(user));
    return { items: pageOf(unknown, query).map(closetRecord) };
  }),
  open('GET /users/{username}/username', {}, ({ market, path }) => ({
    id: found(findUser(market, path.username)).id,
  })),
  open('GET /users/{id}/stats/public', {}, ({ market, path }) => publicStats(theUser(market, path.id))),
  open('GET /users/{id}/reviews/received', { query: paging }, ({ market, path, query }) =>
    pageOf(theUser(market, path.id).reviews, query).map(reviewRecord),
  ),

  anyone('GET /followers/{id}', { query: people }, ({ market, path, query }) => {
    const owner = theUser(market, path.id);
    return closetPage(owner.followers, owner, query);
  }),
  anyone('GET /followings/{id}', { query: people }, ({ market, path, query }) => {
    const owner = theUser(market, path.id);
    // Following is a map keyed by user, so its keys are the closets; followers can be passed on as
    // it is.
    return closetPage(owner.following.keys(), owner, query);
  }),
  member('GET /followings/{user}/list', {}, ({ me }) => [...me.following.keys()].map(({ id }) => ({ id }))),
  member('POST /follows/{userId}', {}, ({ me, market, path }) => {
    const closet = other(market, me, path.userId);
    // Following again ends here, so a repeated request doesn't notify the seller twice.
    if (me.following.has(closet)) return;
    follow(me, closet, true);
    // Leads to the new follower, not to the closet that was followed: for a follower with id 7 it
    // ends in /id/7.
    const link = `/zudevovo/id/${me.id}`;
    tell(market, closet, {
      as: 'SELLER',
      title: 'Tenés una nueva seguidora',
      body: me.username,
      link,
      by: me,
    });
  }),
  member('DELETE /follows/{userId}', {}, ({ me, market, path }) =>
    follow(me, other(market, me, path.userId), false),
  ),

  member('GET /users/{user}/blocks/{closetId}', {}, ({ me, market, path }) =>
    me.blocks.has(theUser(market, path.closetId)) ? {} : undefined,
  ),
  member('POST /users/{user}/blocks/{closetId}', {}, ({ me, market, path }) => {
    // Blocks are a set, so blocking twice equals blocking once. The braces keep the set from being
    // returned as the answer.
    me.blocks.add(other(market, me, path.closetId));
  }),
  member('POST /users/{user}/unblocks/{closetId}', {}, ({ me, market, path }) => {
    me.blocks.delete(theUser(market, path.closetId));
  }),
  member('GET /checks/{sellerId}/block', {}, ({ me, market, path }) =>
    mustBeWelcome(me, theUser(market, path.sellerId)),
  ),
];
