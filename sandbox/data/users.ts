/*
 * Manages the accounts of the market: it creates users with full defaults, finds them, opens and
 * ends their sessions and removes them. A session is an entry from a random token to a user id, so
 * one user can have several at once. `addUser` doesn't look for duplicates, so `mustBeFree` has to
 * be called before it. `signIn` looks only at whether the account is blocked, so the password has
 * to be checked earlier.
 */
import { randomBytes } from 'node:crypto';
import type { NotificationPreferences, SignInAnswer } from '~/base/records/account';
import { refuse } from '../core/refuse';
import { makeHistories } from './market';
import type { Market, User } from './model';
import { leaveAll } from './social';

const topics = [
  'price_drop',
  'new_product',
  'promotion',
  'product_availability',
  'my_promotions',
  'new_followers',
  'new_likes',
  'newsletter',
];
/**
 * Each topic gives two names, such as `price_drop_mail` and `price_drop_push`. A new user starts
 * with all of them switched on.
 */
export const preferenceNames = topics.flatMap((topic) => [`${topic}_mail`, `${topic}_push`]);

export function addUser(market: Market, given: Partial<User> & Pick<User, 'username' | 'password'>): User {
  // The lists, maps and sets are created anew in each call, so users don't share them. `given`
  // comes last and replaces any default, even the id.
  const user: User = {
    id: market.newId(),
    firstName: '',
    lastName: '',
    email: null,
    emailVerified: false,
    phone: null,
    phoneVerified: false,
    roles: [],
    blocked: false,
    created: new Date(),
    lastActivity: new Date(),
    gender: null,
    birthDate: null,
    personId: null,
    description: null,
    showroomLinks: [],
    picture: null,
    sizes: { top: null, bottom: null, shoes: null },
    brands: [],
    interests: [],
    sellingAddress: null,
    carriers: [],
    promotion: null,
    sanctions: [],
    payout: {},
    preferences: Object.fromEntries(preferenceNames.map((name) => [name, true])) as NotificationPreferences,
    products: [],
    following: new Map(),
    followers: new Set(),
    followingChanged: null,
    favourites: new Map(),
    favouritesChanged: null,
    blocks: new Set(),
    cart: new Set(),
    destinations: [],
    handIns: [],
    purchases: [],
    cards: [],
    alerts: [],
    reviews: [],
    sales: [],
    earlierSales: 0,
    commission: 25,
    withheld: 0,
    money: [],
    movements: [],
    threads: [],
    notifications: [],
    partner: null,
    ...given,
  };
  market.users.set(user.id, user);
  return user;
}

/**
 * Only `b`, the typed value, is trimmed: " LUNA " matches a stored "luna". A stored null becomes
 * undefined and equals no string, so accounts without an e-mail address or phone number don't
 * collide.
 */
const same = (a: string | null, b: string) => a?.toLowerCase() === b.trim().toLowerCase();

/** Finds a user by nickname or e-mail address, ignoring upper and lower case. */
export const findUser = (market: Market, identifier: string): User | undefined =>
  [...market.users.values()].find((user) => same(user.username, identifier) || same(user.email, identifier));

/** Refuses a value that another account already has. */
export function mustBeFree(
  market: Market,
  name: 'username' | 'email' | 'phone' | 'personId',
  value: string,
  me?: User,
) {
  // `me` is left out, so that a user can save her own value again unchanged.
  const taken = [...market.users.values()].some((user) => user !== me && same(user[name], value));
  if (taken) throw refuse(409, `Another account has this ${name}`);
}

/** Opens a session, unless the account is blocked. */
export function signIn(market: Market, user: User): SignInAnswer {
  // This comes first, so that a blocked account neither gets a token nor sets off the making of
  // histories.
  if (user.blocked) throw refuse(403, 'This account is blocked');
  if (market.later?.accounts.has(user)) makeHistories(market);
  // 24 bytes become exactly 32 characters of the URL-safe alphabet, without padding.
  const token = randomBytes(24).toString('base64url');
  market.sessions.set(token, user.id);
  return {
    token,
    data: {
      id: user.id,
      username: user.username,
      firstName: user.firstName,
      lastName: user.lastName,
      roles: user.roles,
      phoneVerified: user.phoneVerified,
      emailVerified: user.emailVerified,
      showroom_valid: user.roles.includes('ROLE_SHOWROOM'),
      status: 1,
    },
  };
}

export function endSessions(market: Market, user: User) {
  // A Map allows entries to be deleted while it is iterated, so no copy is needed.
  for (const [token, id] of market.sessions) if (id === user.id) market.sessions.delete(token);
}

/** Only for accounts that never finished their registration. */
export function removeUser(market: Market, user: User) {
  // Clears what refers to the user by id or through follows and likes, and takes her out of the
  // market last. Reviews, sales and relations that name her are not touched, so the account must
  // not have any.
  endSessions(market, user);
  leaveAll(user);
  for (const [token, id] of market.pushTokens) if (id === user.id) market.pushTokens.delete(token);
  market.devices = market.devices.filter((device) => device.user !== user.id);
  market.pins.delete(user.id);
  market.users.delete(user.id);
}
