/*
 * Gives the controls that act on one account: list the accounts, move a withdrawal, set a sanction
 * and send a notification. The handlers that change something find the user with theAccount, where
 * a seed key wins over a nickname of the same text. The notification call turns a missing or empty
 * actionParameter into a null link.
 */
import { open } from '../core/call';
import { filled, flag, oneOf, optional, text } from '../core/fields';
import { found } from '../data/find';
import type { Market, User } from '../data/model';
import { tell } from '../data/notifications';
import { findUser } from '../data/users';
import { movePayout, runningWithdrawal } from '../trade/withdrawals';

/** Finds an account by its seed key or its nickname. */
export const theAccount = (market: Market, name: string): User =>
  found([...market.users.values()].find(({ seed }) => seed?.key === name) ?? findUser(market, name));

/** The notification for each status of a withdrawal. The app promises one when the money has arrived. */
const payoutNews = {
  PROCESSING: null,
  ACCREDITED: 'Te pagamos tu retiro',
  REJECTED: 'El banco rechazó tu retiro',
};

/**
 * The list leaves out users without a seed, because an empty array adds nothing in flatMap.
 */
export const accounts = [
  open('GET /accounts', {}, ({ market }) =>
    [...market.users.values()].flatMap((user) =>
      user.seed
        ? {
            key: user.seed.key,
            username: user.username,
            password: user.password,
            about: user.seed.about,
            withdrawal: runningWithdrawal(user)?.payout,
          }
        : [],
    ),
  ),
  open(
    'POST /accounts/{account}/withdrawals',
    { body: { status: oneOf('PROCESSING', 'ACCREDITED', 'REJECTED') } },
    ({ market, path, body: { status } }) => {
      const user = theAccount(market, path.account);
      // Runs before the notification, so a move that throws sends none.
      movePayout(user, status);
      const title = payoutNews[status];
      // PROCESSING has null as its title, so this status moves the payout without telling the
      // user.
      if (title)
        tell(market, user, { as: 'SELLER', title, body: 'Mirá tus movimientos', link: '/mi-cuenta' });
    },
  ),
  open(
    'POST /accounts/{account}/sanctions',
    { body: { type: oneOf('TYPE_SELLING', 'TYPE_LOGIN'), active: flag } },
    ({ market, path, body }) => {
      const user = theAccount(market, path.account);
      // Replaces the entry of the same type instead of adding a second one. Sending TYPE_LOGIN
      // first with active true and then with false leaves one TYPE_LOGIN entry, with active false,
      // and keeps TYPE_SELLING as it was.
      user.sanctions = [...user.sanctions.filter(({ type }) => type !== body.type), body];
    },
  ),
  open(
    'POST /accounts/{account}/notifications',
    {
      body: {
        as: oneOf('BUYER', 'SELLER'),
        title: filled,
        body: filled,
        actionParameter: optional(text),
        image: optional(text),
      },
    },
    ({ market, path, body: { actionParameter, ...told } }) =>
      tell(market, theAccount(market, path.account), { ...told, link: actionParameter || null }),
  ),
];
