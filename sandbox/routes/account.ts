/*
 * Answers requests about the user's own account: private figures, picture, vacation, disabling and
 * feedback, plus the record of any user by id. Vacation and disabling are kept as roles on the
 * user, which mark switches before it returns the updated user record. Vacation also changes the
 * user's products, so role and product statuses have to change together.
 */
import { anyone, member } from '../core/call';
import { file, oneOf, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market, User } from '../data/model';
import { keepUpload } from '../data/photos';
import { userRecord } from '../data/records';
import { settings } from '../data/settings';
import { hasOpenOrders } from '../trade/lists';
import { privateStats } from '../data/statistics';

/** Adds or removes a role that is a state of the account. */
function mark(market: Market, me: User, role: string, on: boolean) {
  // The role is taken out before it may be added again, so enabling twice leaves one entry. With
  // roles A and B, switching B on gives A, B again, and switching it off leaves A.
  const others = me.roles.filter((one) => one !== role);
  me.roles = on ? [...others, role] : others;
  return userRecord(market, me, me);
}

const motive = oneOf(
  'MOTIVE_BUYING',
  'MOTIVE_SELLING',
  'MOTIVE_APP',
  'MOTIVE_IDEA',
  'MOTIVE_POLICIES',
  'MOTIVE_CUSTOMER',
  'MOTIVE_OTHER',
);

export const account = [
  member('GET /users/{user}/stats/private', {}, ({ me, market }) => privateStats(market, me)),

  anyone('GET /users/{id}', {}, ({ me, market, path }) => {
    const user = market.users.get(path.id);
    if (!user) throw refuse(404, 'No such user');
    return userRecord(market, user, me);
  }),

  member('POST /users/{user}/media', { body: { media: file } }, ({ me, market, body }) => {
    me.picture = keepUpload(market, body.media);
    return userRecord(market, me, me);
  }),

  member('POST /users/{user}/vacations/enables', {}, ({ me, market }) => {
    // Only live products are paused. A product in another status keeps it, so that the way back
    // doesn't put it on sale.
    for (const product of me.products)
      if (product.status === 'STATUS_LIVE') product.status = 'STATUS_VACATION';
    return mark(market, me, 'ROLE_VACATION', true);
  }),
  member('POST /users/{user}/vacations/enables/disables', {}, ({ me, market }) => {
    // Reverses the pause by status alone: whatever is on vacation now becomes live, and other
    // statuses stay.
    for (const product of me.products)
      if (product.status === 'STATUS_VACATION') product.status = 'STATUS_LIVE';
    return mark(market, me, 'ROLE_VACATION', false);
  }),
  member('POST /users/{user}/disables', {}, ({ me, market }) => {
    // The check comes before the role changes, so a refused request leaves the account enabled.
    if (hasOpenOrders(me)) throw refuse(409, 'An order of this account is under way');
    return mark(market, me, 'ROLE_DISABLED', true);
  }),
  member('POST /users/{user}/enables', {}, ({ me, market }) => mark(market, me, 'ROLE_DISABLED', false)),

  member('GET /settings', {}, () => settings),

  // These are only kept in the log of requests.
  member(
    'POST /users/{user}/utms',
    { body: { source: optional(text), medium: optional(text), campaign: optional(text) } },
    () => undefined,
  ),
  member(
    'POST /users/{user}/apps/reviews',
    { body: { device: text, version: text, motive, comment: text } },
    () => undefined,
  ),
];
