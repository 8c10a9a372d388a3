import { inTime } from '~/base/inTime';
import type { Raw } from './body';
import type { Failure } from './client';
import { getUser } from './session';

/**
 * What must not be done twice, as a payment, a cancellation or a message. Its answer may be lost after the server has
 * done it: then the record that it changes says so.
 */
export interface Deed<Body = unknown> {
  /** Tells a second try from another deed: what is done, to what and with which values. */
  of: string;
  /**
   * Reads that record anew, also for the pages that show it. Answers the body that a good answer would have had (where
   * none is read, true), or nothing as long as it isn't done. Rejects when that can't be told.
   */
  find: () => Promise<NoInfer<Body> | false | null | undefined>;
  /** The user has seen since what became of her last try: asking again she means once more. */
  isKnown?: () => boolean;
  /** Whether what an earlier try did is what is asked for now: she may have chosen another way to pay meanwhile. */
  isWanted?: (found: NoInfer<Body>) => boolean;
}

/** What has come of a call. */
export interface Reply<Value> {
  /** What was read from a good answer; nothing after a failure. */
  value?: Value;
  /** Of a good answer that wasn't expected only the status counts: it tells of no error. */
  failure: Failure;
  /** As it came. */
  body?: unknown;
  /** It may be done all the same. */
  unsure?: true;
}

/** Longer nobody waits to hear what became of it. */
const PATIENCE = 15_000;

type Read<Body, Value> = (body: Raw<Body>) => Value | undefined;
type Found<Value> = Pick<Reply<Value>, 'value' | 'unsure'>;

/** Nothing while it isn't done; `unsure` when that can't be told. */
async function look<Body, Value>(
  { find }: Deed<Body>,
  read: Read<Body, Value>,
  isWanted?: (found: Body) => boolean,
): Promise<Found<Value>> {
  try {
    const found = await inTime(find(), PATIENCE);
    if (!found || isWanted?.(found) === false) return {};
    return { value: read(found as unknown as Raw<Body>) };
  } catch {
    return { unsure: true };
  }
}

const keyOf = (of: string) => `${getUser()} ${of}`;
const isRefusal = ({ status = 0 }: Failure) => status >= 400 && status < 500;

/** Those that failed, though the server may have done them, or be at it. */
const open = new Map<string, Deed<never>>();
/** Those of which nothing could be read since. */
const unread = new Map<string, Deed<never>>();
/** For tests: each has a server of its own, where none was ever tried. */
export const forgetDeeds = (): void => {
  open.clear();
  unread.clear();
};

/**
 * An answer came: the line is back. Whoever left the page of a deed that nobody could clear up finds the new state on
 * the page below. Her next try looks for itself all the same.
 */
export function catchUp(): void {
  for (const [key, deed] of unread) {
    if (!key.startsWith(keyOf(''))) continue;
    unread.delete(key);
    deed.find().catch(() => {
      if (open.get(key) === deed) unread.set(key, deed);
    });
  }
}

/**
 * Sends what must not be done twice. Where no good answer comes it looks whether it is done, now or by an earlier try.
 * A try after one of which nobody can tell looks before it sends anything.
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
  const reply = await send();
  const { failure } = reply;
  if (reply.value !== undefined || failure.status === 401) return reply;
  const found = await look(deed, read);
  if (found.value !== undefined) return { ...reply, ...found };
  if (isRefusal(failure)) return reply;
  open.set(key, deed as unknown as Deed<never>);
  if (found.unsure) unread.set(key, deed as unknown as Deed<never>);
  return { ...reply, ...found };
}

const running = new Map<string, Promise<unknown>>();

/** Whoever asks for a deed that is under way, as from a page that she opened again, shares its outcome. */
export function joinRunning<Outcome>(of: string | undefined, run: () => Promise<Outcome>): Promise<Outcome> {
  if (of === undefined) return run();
  const key = keyOf(of);
  const same = running.get(key) as Promise<Outcome> | undefined;
  if (same) return same;
  const outcome = run().finally(() => running.delete(key));
  running.set(key, outcome);
  return outcome;
}
