/*
 * Changes a user's e-mail, phone and password. A new contact goes through change, which sends a
 * PIN and leaves the stored contact as it is until the PIN is entered. The validation request
 * sends a PIN to a contact that is already confirmed and stores nothing afterwards.
 */
import { member } from '../core/call';
import { email, flag, like, optional, secret, text } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market, Message, User } from '../data/model';
import { sendPin, sendPinToOwner } from '../data/pins';
import { mustBeFree } from '../data/users';

/**
 * Spaces and dashes are refused. '+5491122223333' fits, with 13 digits after the plus.
 */
const phone = like(/^\+\d{6,15}$/, 'a number with "+" and its country');

/** Stores a new contact only after the user has entered the PIN that was sent to it. */
function change(market: Market, me: User, channel: Message['channel'], to: string) {
  // SMS and WhatsApp both lead to the one phone field, so confirming through either sets the same
  // number.
  const kind = channel === 'EMAIL' ? 'email' : 'phone';
  mustBeFree(market, kind, to, me);
  sendPin(market, me, {
    purpose: me[`${kind}Verified`] ? 'newContact' : 'registration',
    channel,
    to,
    then() {
      // Checked a second time, because another account may have taken the contact between the
      // sending of the PIN and its entry.
      mustBeFree(market, kind, to, me);
      me[kind] = to;
      me[`${kind}Verified`] = true;
    },
  });
}

export const contacts = [
  member('PATCH /users/{user}/email', { body: { email } }, ({ me, market, body }) =>
    change(market, me, 'EMAIL', body.email),
  ),
  member('PATCH /users/{user}/phone', { body: { phone } }, ({ me, market, body }) =>
    change(market, me, 'SMS', body.phone),
  ),
  member('PATCH /users/{user}/phone/whatsapp', { body: { phone } }, ({ me, market, body }) =>
    change(market, me, 'WHATSAPP', body.phone),
  ),

  member(
    'POST /users/{user}/accounts/validations',
    { body: { email: optional(text), validatePhone: optional(flag) } },
    ({ me, market, body }) => {
      // The PIN goes to the stored contact, whatever address the body has.
      const [channel, to] = body.validatePhone
        ? (['SMS', me.phoneVerified && me.phone] as const)
        : (['EMAIL', me.emailVerified && me.email] as const);
      // Either an unverified or a missing contact makes this value falsy, so both cases end here.
      if (!to) throw refuse(400, 'There is no confirmed contact of this kind');
      sendPin(market, me, { purpose: 'contact', channel, to });
    },
  ),

  member(
    'PATCH /users/{user}/password',
    { body: { password: secret, validate: optional(flag) } },
    ({ me, market, body }) => {
      // Holds the new password until it is applied: after the PIN if validate is set, otherwise at
      // once.
      const then = () => void (me.password = body.password);
      if (body.validate) sendPinToOwner(market, me, { purpose: 'password', then });
      else then();
      return {};
    },
  ),
];
