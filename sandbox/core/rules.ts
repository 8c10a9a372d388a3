import { setTimeout as sleep } from 'node:timers/promises';
import { type Field, flag, integer, optional, text, type Values } from './fields';
import type { Received } from './received';

const status: Field<number | 'cut'> = (value, name) =>
  value === 'cut' ? value : integer(200, 599)(value, name);

export const ruleFields = {
  method: optional(text),
  path: text,
  status: optional(status),
  body: (value: unknown) => value,
  /** HTML to send instead of `body`, as the network of a hotel does until its guest has signed in there. */
  page: optional(text),
  delay: optional(integer(0, 600_000)),
  /** The call is carried out first; only then is its response replaced, delayed or lost. */
  after: optional(flag),
  /**
   * For payments. The payment is only made after so many milliseconds, and it is made even if its response was
   * lost or its purchase cancelled by then.
   */
  payAfter: optional(integer(0, 600_000)),
  times: optional(integer(1, 1_000_000)),
  /** How many requests the rule lets pass before it applies. */
  skip: optional(integer(0, 1_000_000)),
};

/**
 * A response that a test or a person forces or delays. If several rules match a request, the oldest one
 * applies.
 */
export type Rule = Values<typeof ruleFields>;

/** Thrown to cut the connection instead of responding. */
export class Cut extends Error {}

function fits(rule: Rule, received: Received): boolean {
  if (!matches(rule, received)) return false;
  if (!rule.skip) return true;
  rule.skip -= 1;
  return false;
}

function matches(rule: Rule, { method, path, search }: Received): boolean {
  const escaped = rule.path.split('*').map((part) => part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  // A rule may omit the start that all paths of the API have in common.
  const pattern = new RegExp(`^(/api(/es_ar)?)?${escaped.join('.*')}$`);
  const found = pattern.test(path) || pattern.test(path + search);
  return found && (!rule.method || rule.method.toUpperCase() === method);
}

/** One for each response or payment that a rule delays. Aborting it ends the delay at once. */
export type Delays = Set<AbortController>;

/** Responds as the first matching rule says. Without one, the call itself responds. */
export async function answerByRules(
  { rules, late, latePayments }: { rules: Rule[]; late: Delays; latePayments: Delays },
  received: Received,
  call: () => Promise<Response>,
): Promise<Response> {
  const rule = rules.find((one) => fits(one, received));
  if (!rule) return call();
  if (rule.times !== undefined && --rule.times === 0) rules.splice(rules.indexOf(rule), 1);
  if (rule.payAfter !== undefined) {
    received.work = wait(rule.payAfter, latePayments);
    const paying = call();
    return (await forced(rule, late)) ?? paying;
  }
  const done = rule.after ? await call() : undefined;
  return (await forced(rule, late)) ?? done ?? call();
}

async function wait(delay: number, late: Delays) {
  const hurry = new AbortController();
  late.add(hurry);
  await sleep(delay, undefined, { ref: false, signal: hurry.signal }).catch(() => undefined);
  late.delete(hurry);
}

/** Waits as long as the rule says. Returns the response that it forces, or undefined if it forces none. */
async function forced(rule: Rule, late: Delays): Promise<Response | undefined> {
  if (rule.delay) await wait(rule.delay, late);
  if (rule.status === 'cut') throw new Cut('The connection was cut by a rule');
  if (rule.page !== undefined) {
    return new Response(rule.page, { status: rule.status, headers: { 'Content-Type': 'text/html' } });
  }
  if (rule.status === undefined && rule.body === undefined) return undefined;
  const { status = 200 } = rule;
  // Whatever the marketplace refuses, it says so in a message.
  const isRefusal = status >= 400 && status < 500;
  const body = rule.body ?? (isRefusal ? { message: 'Forced by a rule' } : undefined);
  const empty = body === undefined || [204, 205, 304].includes(status);
  return empty ? new Response(null, { status }) : Response.json(body, { status });
}
