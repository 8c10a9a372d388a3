/*
 * Handles sign-in by PIN, and the routes that send, resend and take one. A client can ask which
 * channels an account has, request a PIN through one of them, then post the PIN to be signed in.
 * The open routes find the account through `known`, from the identifier in the body, while the
 * last route takes a PIN from a member who is already signed in.
 */
import { member, open } from '../core/call';
import { filled, flag, oneOf, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market } from '../data/model';
import { resendPin, sendPin, takePin } from '../data/pins';
import { findUser, signIn } from '../data/users';

/**
 * What findUser finds wins over an id. Text that isn't a number becomes NaN, which matches no id,
 * so it ends in the 404.
 */
function known(market: Market, identifier: string) {
  // The app sends the user's id if it doesn't know a nickname yet.
  const user = findUser(market, identifier) ?? market.users.get(Number(identifier));
  if (!user) throw refuse(404, 'No such account');
  return user;
}

/** "+549 *** 1234", "ju***@zof.test" */
const masked = {
  EMAIL: (email: string) => email.replace(/^(.{1,2}).*@/, '$1***@'),
  SMS: (phone: string) => phone.replace(/^(\+?\d{0,3}).*(\d{4})$/, '$1 *** $2'),
};

const identifier = { identifier: filled };

export const pins = [
  open('POST /authentication/logins/pins/options', { body: identifier }, ({ market, body }) => {
    const { email, emailVerified, phone, phoneVerified } = known(market, body.identifier);
    const options = {
      ...(email && emailVerified && { EMAIL: masked.EMAIL(email) }),
      ...(phone && phoneVerified && { SMS: masked.SMS(phone) }),
    };
    // An account without a verified address or number gives undefined rather than an empty object.
    return Object.keys(options).length ? options : undefined;
  }),

  open(
    'POST /authentication/logins/pins/requests',
    { body: { ...identifier, channel: oneOf('EMAIL', 'SMS'), recoverPassword: optional(flag) } },
    ({ market, body: { channel, ...body } }) => {
      const user = known(market, body.identifier);
      // Falsy if the contact is missing or unverified, so sendPin is only reached with a verified
      // one.
      const to = channel === 'EMAIL' ? user.emailVerified && user.email : user.phoneVerified && user.phone;
      if (!to) throw refuse(400, `This account takes no PIN by ${channel}`);
      sendPin(market, user, { purpose: 'signIn', channel, to });
    },
  ),

  open('POST /authentication/logins/pins', { body: { ...identifier, pin: text } }, ({ market, body }) => {
    const user = known(market, body.identifier);
    // Must come before signIn: only an exception from takePin keeps the user from being signed in,
    // as its result isn't read.
    takePin(market, user, body.pin, true);
    return signIn(market, user);
  }),

  open(
    'POST /authentication/users/pins/resends',
    { body: { ...identifier, forceSms: optional(flag) } },
    ({ market, body }) =>
      resendPin(market, known(market, body.identifier), body.forceSms ? 'SMS' : undefined),
  ),
  open('POST /authentication/users/pins/resends/whatsapps', { body: identifier }, ({ market, body }) =>
    resendPin(market, known(market, body.identifier), 'WHATSAPP'),
  ),
  open('POST /authentication/users/pins/calls', { body: identifier }, ({ market, body }) =>
    resendPin(market, known(market, body.identifier), 'CALL'),
  ),

  member('POST /users/{user}/pins', { body: { pin: text } }, ({ me, market, body }) =>
    takePin(market, me, body.pin),
  ),
];
