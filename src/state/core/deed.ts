import type { Raw } from './body';
import type { Failure } from './client';
import { isRefusal } from './failure';
import { getUser, inSessionTime, isOfSomebodyElse } from './session';

/**
 * For a request that must not be carried out twice, for example a cancellation or a message. The
 * server may carry out a request although its response is lost. So before the app tells the user of a
 * failure, and before it sends the request again, it reads the record that the request changes:
 *
 *     deed: ({ dispatch }) => ({
 *       find: async () => (await dispatch(orderNow(id))).status === 'STATUS_CANCELLED_BY_REFUND',
 *     }),
 */
export interface Deed<Body = unknown> {
  /** Identifies the request: what it does, to which record, with which values. A retry has the same text. */
  of: string;
  /**
   * Reads the record from the server, and updates it in the store for the pages that show it. If the request
   * was carried out, resolves to the body that its response would have had, or to true if nobody needs the
   * body; otherwise to false, null or undefined. Rejects if the record can't be read.
   */
  find: () => Promise<NoInfer<Body> | false | null | undefined>;
  /**
   * Whether the user has seen since then what became of her last try. If so, she wants the same once more,
   * and the request is sent without calling `find` first.
   */
  isKnown?: () => boolean;
  /**
   * Whether an earlier try, which `find` has found to be carried out, did what the user wants now. She may
   * have chosen other products since then.
   */
  isWanted?: (found: NoInfer<Body>) => boolean;
}

/** The result of a request. */
export interface Reply<Value> {
  /** What was read from the response. Undefined if the request has failed. */
  value?: Value;
  /** Always there, also after a success. It has no `data` if the response wasn't an error. */
  failure: Failure;
  /** The whole body of a response from 200 to 299. */
  body?: unknown;
  /** The request has failed, but the server may have carried it out. */
  unsure?: true;
  /** The app itself tells the user of this failure. */
  told?: true;
}

/** How long the app waits for `find`, in milliseconds. */
const PATIENCE = 15_000;

type Read<Body, Value> = (body: Raw<Body>) => Value | undefined;
type Found<Value> = Pick<Reply<Value>, 'value' | 'unsure'>;

/**
 * Finds out whether the request was carried out: returns its `value` if it was, `unsure` if nobody knows,
 * else neither. If the user has signed out meanwhile, nobody knows: the server may have answered somebody else.
 */
async function look<Body, Value>(
  { find }: Deed<Body>,
  read: Read<Body, Value>,
  isWanted?: (found: Body) => boolean,
): Promise<Found<Value>> {
  const user = getUser();
  try {
    const found = await inSessionTime(find(), PATIENCE);
    if (isOfSomebodyElse(user)) return { unsure: true };
    if (!found || isWanted?.(found) === false) return {};
    return { value: read(found as unknown as Raw<Body>) };
  } catch {
    return { unsure: true };
  }
}

const keyOf = (of: string) => `${getUser()} ${of}`;

/** Failed requests that the server may have carried out, or may still be working on. */
const open = new Map<string, Deed<never>>();
/** Those of them whose record couldn't be read since, each with the time of its next try. */
const unread = new Map<string, { deed: Deed<never>; tries: number; next: number }>();
/** The pauses between the tries to read such a record, in milliseconds. After the last one it is given up. */
const PAUSES = [10_000, 60_000, 300_000, 900_000];
/** For tests: each test has a new server, which has received none of these requests. */
export const forgetDeeds = (): void => {
  open.clear();
  unread.clear();
};

/**
 * Called after each successful request, because then the network works again. Reads the records that couldn't
 * be read before, so that the pages show what became of the user's requests. A record that can't be read for
 * another reason is tried again after longer and longer pauses, and then only when the user tries again.
 */
export function catchUp(): void {
  for (const [key, { deed, tries, next }] of unread) {
    if (!key.startsWith(keyOf('')) || Date.now() < next) continue;
    unread.delete(key);
    deed.find().catch(() => {
      const pause = PAUSES[tries];
      if (open.get(key) === deed && pause)
        unread.set(key, { deed, tries: tries + 1, next: Date.now() + pause });
    });
  }
}

/**
 * Sends a request that must not be carried out twice:
 * 1. If an earlier try has failed and may have been carried out, finds that out first. If it was, or if
 *    nobody knows, nothing is sent.
 * 2. Sends the request.
 * 3. If it fails, finds out whether this or an earlier try was carried out. If so, it counts as a success.
 */
export async function doOnce<Body, Value>(
  deed: Deed<Body>,
  send: () => Promise<Reply<Value>>,
  read: Read<Body, Value>,
): Promise<Reply<Value>> {
  const key = keyOf(deed.of);
  const earlier = open.get(key) as Deed<Body> | undefined;
  if (earlier && !earlier.isKnown?.()) {
    const found = await look(earlier, read, deed.isWanted);
    if (found.value !== undefined) open.delete(key);
    if (found.value !== undefined || found.unsure) return { ...found, failure: {} };
  }
  open.delete(key);
  unread.delete(key);
  const user = getUser();
  const reply = await send();
  const { failure } = reply;
  const sent = deed as unknown as Deed<never>;
  // If the user has signed out meanwhile, nobody tells her of the success, so she may try again.
  if (reply.value !== undefined && isOfSomebodyElse(user)) open.set(key, sent);
  if (reply.value !== undefined || failure.status === 401) return reply;
  const found = await look(deed, read);
  if (found.value !== undefined) return { ...reply, ...found };
  if (isRefusal(failure)) return reply;
  open.set(key, sent);
  if (found.unsure) unread.set(key, { deed: sent, tries: 0, next: 0 });
  return { ...reply, ...found };
}

const running = new Map<string, Promise<unknown>>();

export const isRunning = (of: string): boolean => running.has(keyOf(of));

/**
 * Runs a request, unless the same one is still running: then it returns the outcome of that one. This happens
 * when the user leaves a page, opens it again and presses the button once more. Without `of` the request always runs.
 */
export function joinRunning<Outcome>(of: string | undefined, run: () => Promise<Outcome>): Promise<Outcome> {
  if (of === undefined) return run();
  const key = keyOf(of);
  const outcome =
    (running.get(key) as Promise<Outcome> | undefined) ?? run().finally(() => running.delete(key));
  running.set(key, outcome);
  return outcome;
}
