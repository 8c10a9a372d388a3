import { setTimeout as wait } from 'node:timers/promises';
import { type Field, flag, integer, optional, text, type Values } from './fields';
import type { Received } from './received';

const status: Field<number | 'cut'> = (value, name) =>
  value === 'cut' ? value : integer(200, 599)(value, name);

export const ruleFields = {
  method: optional(text),
  path: text,
  status: optional(status),
  body: (value: unknown) => value,
  /** In place of a body: a page that somebody on the way sends, as a hotel's network does. */
  page: optional(text),
  delay: optional(integer(0, 600_000)),
  /** The call takes effect first; only its answer is forced, late or lost. */
  after: optional(flag),
  times: optional(integer(1, 1_000_000)),
};

/** An answer forced or delayed from outside. Of several that fit, the oldest one counts. */
export type Rule = Values<typeof ruleFields>;

/** The connection breaks instead of an answer. */
export class Cut extends Error {}

function fits(rule: Rule, { method, path, search }: Received): boolean {
  const escaped = rule.path.split('*').map((part) => part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  // A path of the API may leave its common start out.
  const pattern = new RegExp(`^(/api(/es_ar)?)?${escaped.join('.*')}$`);
  const found = pattern.test(path) || pattern.test(path + search);
  return found && (!rule.method || rule.method.toUpperCase() === method);
}

/** Answers as the first rule that fits says, or as the call itself does. */
export async function answerByRules(
  rules: Rule[],
  received: Received,
  call: () => Promise<Response>,
): Promise<Response> {
  const rule = rules.find((one) => fits(one, received));
  if (!rule) return call();
  if (rule.times !== undefined && --rule.times === 0) rules.splice(rules.indexOf(rule), 1);
  const done = rule.after ? await call() : undefined;
  return (await forced(rule)) ?? done ?? call();
}

/** Waits as a rule says; gives its answer, or nothing when it has none. */
async function forced(rule: Rule): Promise<Response | undefined> {
  if (rule.delay) await wait(rule.delay, undefined, { ref: false });
  if (rule.status === 'cut') throw new Cut('The connection was cut by a rule');
  if (rule.page !== undefined) {
    return new Response(rule.page, { status: rule.status, headers: { 'Content-Type': 'text/html' } });
  }
  if (rule.status === undefined && rule.body === undefined) return undefined;
  const empty = rule.body === undefined || rule.status === 204 || rule.status === 205 || rule.status === 304;
  return empty
    ? new Response(null, { status: rule.status })
    : Response.json(rule.body, { status: rule.status ?? 200 });
}
