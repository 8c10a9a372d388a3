import { randomInt } from 'node:crypto';
import { HERE } from '../core/answer';
import { refuse } from '../core/refuse';
import type { Market, Message, Pin, User } from './model';

const purposes: Record<Pin['purpose'], string> = {
  signIn: 'entrar a tu cuenta',
  registration: 'terminar tu registro',
  contact: 'confirmar que sos vos',
  newContact: 'confirmar tu nuevo contacto',
  password: 'cambiar tu contraseña',
  payout: 'cambiar tu medio de cobro',
  withdrawal: 'retirar tu dinero',
};

export function send(market: Market, message: Omit<Message, 'at'>) {
  market.outbox.unshift({ ...message, at: new Date() });
}

function deliver(market: Market, { purpose, code, channel, to }: Pin) {
  const link =
    purpose === 'registration' && channel === 'EMAIL' ? ` O abrí ${HERE}/validar-email?pin=${code}` : '';
  send(market, { to, channel, text: `${code} es tu código para ${purposes[purpose]}.${link}`, pin: code });
}

/** Sends a new PIN. An older one of this user is no longer valid. */
export function sendPin(market: Market, user: User, wanted: Omit<Pin, 'code'>) {
  const pin = { ...wanted, code: String(randomInt(1_000_000)).padStart(6, '0') };
  market.pins.set(user.id, pin);
  deliver(market, pin);
}

/** Sends a PIN to the confirmed e-mail address or, without one, to the confirmed phone. */
export function sendPinToOwner(market: Market, user: User, wanted: Pick<Pin, 'purpose' | 'then'>) {
  if (user.email && user.emailVerified) {
    return sendPin(market, user, { ...wanted, channel: 'EMAIL', to: user.email });
  }
  if (user.phone && user.phoneVerified) {
    return sendPin(market, user, { ...wanted, channel: 'SMS', to: user.phone });
  }
  throw refuse(400, 'This account has no confirmed e-mail or phone');
}

/** Sends the pending PIN again, by default through the same channel as before. */
export function resendPin(market: Market, user: User, channel?: 'SMS' | 'WHATSAPP' | 'CALL') {
  const pin = market.pins.get(user.id);
  if (!pin) throw refuse(404, 'No PIN is pending');
  if (!channel) return deliver(market, pin);
  const phone = pin.channel === 'EMAIL' ? user.phoneVerified && user.phone : pin.to;
  if (!phone) throw refuse(400, 'There is no phone to send it to');
  deliver(market, { ...pin, channel, to: phone });
}

/**
 * Checks a PIN and runs the action that waited for it. A PIN for signing in confirms nothing else, and no
 * other PIN signs in.
 */
export function takePin(market: Market, user: User, code: string, signIn = false) {
  const pin = market.pins.get(user.id);
  if (!pin || pin.code !== code.trim() || (pin.purpose === 'signIn') !== signIn) {
    throw refuse(400, 'Wrong PIN');
  }
  pin.then?.();
  market.pins.delete(user.id);
}
