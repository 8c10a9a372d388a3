/*
 * Signs people in, and creates and cancels accounts. Password sign-in, social sign-in and
 * registration all end in signIn, so a new account can be used before a contact is confirmed.
 * Registration leaves a PIN pending for the e-mail address, and entering it runs the callback that
 * marks the address as verified. Cancelling stays possible until both e-mail and phone are
 * verified.
 */
import { member, open } from '../core/call';
import { email, filled, flag, like, moment, oneOf, optional, secret, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { sendPin } from '../data/pins';
import { addUser, findUser, mustBeFree, removeUser, signIn } from '../data/users';

/**
 * Reads the e-mail address from an identity token, without checking the signature. The token may also be a
 * plain address.
 */
function emailOf(token: string): string {
  try {
    const claims = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
    return String(claims.email);
  } catch {
    return token;
  }
}

const nickname = like(/^[\w.-]{3,25}$/, '3 to 25 letters, digits, "_", "-" or "."');

/**
 * Both providers share one handler, which signs in existing accounts and doesn't create one.
 * clientUser is accepted but not read.
 */
const socialSignIn = (line: 'POST /authentication/google' | 'POST /authentication/apple') =>
  open(line, { body: { token: filled, clientUser: optional(text) } }, ({ market, body }) => {
    const user = findUser(market, emailOf(body.token));
    if (!user) throw refuse(401, 'No account has this e-mail');
    return signIn(market, user);
  });

export const authentication = [
  open('POST /authentication/login', { body: { username: filled, password: secret } }, ({ market, body }) => {
    const user = findUser(market, body.username);
    // An unknown user and a wrong password get the same answer, so it doesn't tell which of them
    // was wrong.
    if (!user || user.password !== body.password) throw refuse(401, 'Wrong user or password');
    return signIn(market, user);
  }),
  socialSignIn('POST /authentication/google'),
  socialSignIn('POST /authentication/apple'),

  open('POST /authentication/identifiers/exists', { body: { identifier: filled } }, ({ market, body }) => {
    // A free identifier returns nothing, which the caller sees as status 204.
    if (findUser(market, body.identifier)) throw refuse(409, 'Taken');
  }),

  open(
    'POST /authentication/registers',
    {
      body: {
        username: nickname,
        password: secret,
        email,
        firstName: filled,
        lastName: optional(text),
        birthDate: optional(moment),
        gender: optional(oneOf('male', 'female', 'dont_tell', '')),
        showroomRequest: optional(flag),
        network: optional(text),
        showroomWeb: optional(text),
      },
    },
    ({ market, body }) => {
      // Both checks come before addUser, so a refused registration adds no user.
      mustBeFree(market, 'username', body.username);
      mustBeFree(market, 'email', body.email);
      const user = addUser(market, {
        username: body.username,
        password: body.password,
        email: body.email,
        firstName: body.firstName,
        lastName: body.lastName ?? '',
        birthDate: body.birthDate?.toISOString() ?? null,
        gender: body.gender || null,
        roles: body.showroomRequest ? ['ROLE_SHOWROOM_PENDING'] : [],
        showroomLinks: [body.network, body.showroomWeb].filter((link) => link !== undefined),
      });
      // Runs when the PIN is entered. Until then emailVerified isn't touched here, although the
      // address is already stored.
      const confirm = () => void (user.emailVerified = true);
      sendPin(market, user, { purpose: 'registration', channel: 'EMAIL', to: body.email, then: confirm });
      return signIn(market, user);
    },
  ),

  member('POST /authentication/cancels', { body: { identifier: filled } }, ({ me, market, body }) => {
    // An identifier that matches nobody gives undefined, which isn't me either, so it is refused
    // with 403 too.
    if (findUser(market, body.identifier) !== me) throw refuse(403, 'This is another account');
    // One verified contact is not enough to block this: with a confirmed e-mail and an unconfirmed
    // phone the user can still cancel.
    if (me.emailVerified && me.phoneVerified) throw refuse(409, 'The registration is complete');
    removeUser(market, me);
  }),
];
