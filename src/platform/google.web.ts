import { choose } from './alert.web';
import type { Google, GoogleIdentity } from './google.types';
import { isTried } from './recorded.web';

const person = (givenName: string, familyName: string, email: string): GoogleIdentity => ({
  // The sandbox server accepts the e-mail as the token.
  idToken: email,
  user: { email, givenName, familyName },
});
/** A member, a member without a phone number, a blocked member, and somebody who isn't registered. */
const people = [
  person('Julia', 'Paz', 'juli.paz@zof.test'),
  person('Pola', 'Gil', 'pola.gil@zof.test'),
  person('Beatriz', 'Luna', 'bea.luna@zof.test'),
  person('Gala', 'Ríos', 'gala.rios@correo.test'),
];

/** In a sandbox build, lets the developer choose one of the test accounts. */
export const google: Google = {
  signIn: async () => {
    if (!isTried()) throw new Error('no Google sign-in in a browser');
    const email = await choose(people.map(({ user }) => user.email));
    const identity = people.find(({ user }) => user.email === email);
    if (!identity) throw new Error('Google sign-in cancelled');
    return identity;
  },
  signOut: async () => undefined,
};
