/*
 * Joins the controls of the neighbouring modules with those for the sandbox itself into one list
 * of calls. Rules, the request log and delayed work hang on the sandbox object, while accounts,
 * the outbox and the heartbeat belong to the market that each call receives. Handlers read these
 * when they run and keep no copy between calls.
 */
import { join } from 'node:path';
import { open } from '../core/call';
import { age, span } from '../core/clock';
import { filled, flag, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { ruleFields } from '../core/rules';
import type { Sandbox } from '../core/sandbox';
import { letDueHappen } from '../data/due';
import { makeHistories } from '../data/market';
import { endSessions, findUser } from '../data/users';
import { fileAsPage } from '../pages/file';
import { accounts } from './accounts';
import { helpDesk } from './helpDesk';
import { orders } from './orders';
import { products } from './products';
import { programme } from './programme';

const page = () => fileAsPage(join(__dirname, 'page.html'));

/** The calls under /_sandbox, with which tests and people look at the market and change it. */
export const controls = (sandbox: Sandbox) => [
  open('GET /', {}, page),

  ...accounts,
  ...products,
  ...orders,
  ...helpDesk,
  ...programme,

  open('GET /outbox', {}, ({ market }) => market.outbox),

  open('GET /requests', {}, () => sandbox.requests),
  open('DELETE /requests', {}, () => {
    sandbox.requests = [];
  }),

  open('GET /rules', {}, () => sandbox.rules),
  open('POST /rules', { body: ruleFields }, ({ body }) => {
    // Rules are kept in the order they were added, which decides between two that fit the same
    // request.
    sandbox.rules.push(body);
  }),
  open('DELETE /rules', {}, () => {
    sandbox.rules = [];
  }),
  // Sends all responses that are late by a rule, and says how many.
  open('DELETE /delays', {}, () => {
    // The copy fixes the list and the number before the first abort, in case aborting takes
    // entries out of sandbox.late.
    const waiting = [...sandbox.late];
    waiting.forEach((one) => one.abort());
    return { sent: waiting.length };
  }),
  open('DELETE /delays/oldest', {}, () => {
    // Takes the first entry. With nothing waiting, oldest is undefined and the call does nothing.
    const [oldest] = sandbox.late;
    oldest?.abort();
  }),

  // Makes all payments that are late by a rule, and says how many.
  open('DELETE /delays/payments', {}, () => {
    const waiting = [...sandbox.latePayments];
    waiting.forEach((one) => one.abort());
    return { made: waiting.length };
  }),

  open('POST /sessions/end', { body: { username: filled } }, ({ market, body }) => {
    // Looks for the nickname only. Unlike the calls under /accounts, this one doesn't take a seed
    // key.
    const user = findUser(market, body.username);
    if (!user) throw refuse(404, 'No such account');
    endSessions(market, user);
  }),

  open('GET /heartbeat', {}, ({ market }) => market.heartbeat),
  open(
    'PATCH /heartbeat',
    {
      body: {
        'maintainance-app': optional(flag),
        'min-app-version': optional(text),
        'recommended-app-version': optional(text),
        social_login: optional(flag),
      },
    },
    ({ market, body }) => {
      // Without this filter, a field that is undefined in the body would overwrite the stored
      // value. A body with only min-app-version changes that one, and the response is the whole
      // heartbeat.
      const changes = Object.entries(body).filter(([, value]) => value !== undefined);
      return Object.assign(market.heartbeat, Object.fromEntries(changes));
    },
  ),

  open('POST /clock', { body: { advance: span } }, ({ market, body }) => {
    // The order matters: histories are made first so that they age with the rest, and what is due
    // is looked for last, when the dates have moved.
    makeHistories(market);
    age(market, body.advance);
    letDueHappen(market);
  }),
  open('POST /reset', {}, () => sandbox.reset()),
];
