import { randomBytes } from 'node:crypto';
import type { SignInAnswer } from '../../src/base/records/account';
import { refuse } from '../core/refuse';
import type { Market, User } from './market';

const topics = [
  'price_drop',
  'new_product',
  'promotion',
  'product_availability',
  'my_promotions',
  'new_followers',
  'new_likes',
  'newsletter',
] as const;

/** The kinds a closet can be of. */
const kinds = [
  'ROLE_PREMIUM',
  'ROLE_CELEBRITY',
  'ROLE_VIP',
  'ROLE_SHOWROOM',
  'ROLE_MARKETPLACE',
  'ROLE_SOLIDARY',
];
export const kindOf = (user: User) => user.roles.find((role) => kinds.includes(role)) ?? null;

export function addUser(market: Market, given: Partial<User> & Pick<User, 'username' | 'password'>): User {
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
    picture: null,
    interests: [],
    sanctions: [],
    payout: {},
    preferences: Object.fromEntries(
      topics.flatMap((topic) => [
        [`${topic}_mail`, true],
        [`${topic}_push`, true],
      ]),
    ) as User['preferences'],
    ...given,
  };
  market.users.set(user.id, user);
  return user;
}

/** By nickname or e-mail, in any case of letters. */
export function findUser(market: Market, identifier: string): User | undefined {
  const wanted = identifier.trim().toLowerCase();
  return [...market.users.values()].find(
    (user) => user.username.toLowerCase() === wanted || user.email?.toLowerCase() === wanted,
  );
}

/** Opens a session, unless the account is blocked. */
export function signIn(market: Market, user: User): SignInAnswer {
  if (user.blocked) throw refuse(403, 'This account is blocked');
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
