/*
 * Fills the market with a fixed set of accounts in various states of registration, profile and
 * access. Every entry goes through addUser with the shared password, and its key gives the
 * username and the email address.
 */
import type { Market, User } from './market';
import { addUser } from './users';

const complete: Partial<User> = { emailVerified: true, phoneVerified: true, gender: 'female' };

/** Tests find an account by its key. */
const accounts: Record<string, Partial<User> & { about: string }> = {
  buyer: { about: 'Compradora completa', firstName: 'Julia', lastName: 'Paz', ...complete },
  newcomer: {
    about: 'Compradora nueva, sin datos',
    firstName: 'Nina',
    lastName: 'Sosa',
    emailVerified: true,
    phoneVerified: true,
  },
  blocked: { about: 'Cuenta bloqueada: no puede entrar', ...complete, blocked: true },
  closed: { about: 'Cuenta cerrada: puede reabrirla al entrar', ...complete, roles: ['ROLE_DISABLED'] },
  'mail-unconfirmed': { about: 'Registro sin terminar: falta validar el mail' },
  'phone-unconfirmed': { about: 'Registro sin terminar: falta validar el teléfono', emailVerified: true },
  seller: { about: 'Vendedora completa', firstName: 'Carla', lastName: 'Ruiz', ...complete },
};

export function addAccounts(market: Market, password: string) {
  // The rest pattern keeps `about` out of the user's own fields, so it only reaches `seed`.
  // Because `given` is spread after the defaults, an entry may bring its own email or phone.
  for (const [key, { about, ...given }] of Object.entries(accounts)) {
    // "mail-unconfirmed" signs in as "mailunconfirmed", while `seed` keeps the key with its
    // hyphen.
    const username = key.replace(/-/g, '');
    addUser(market, {
      username,
      password,
      email: `${username}@zof.test`,
      phone: `+549115550${1000 + market.users.size}`,
      ...given,
      seed: { key, about },
    });
  }
}
