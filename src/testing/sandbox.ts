import { setImmediate } from 'node:timers/promises';
import { startSandbox } from '../../sandbox';
import { forgetDeeds } from '../state/core/deed';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** The `delay` of a response that must not come before the test says so, however slow the machine is. */
export const HELD = 600_000;

/** A response that a test sets, in place of the sandbox's own. */
export interface ForcedAnswer {
  /** Only requests with this method get the response. */
  method?: string;
  /** With "cut" the connection breaks and there is no response. */
  status?: number | string;
  /** Without one, a status from 400 to 499 comes with a message, as all refusals of the server do. */
  body?: unknown;
  /** A web page instead of a JSON body, such as the sign-in page of a hotel's network. */
  page?: string;
  /** In milliseconds. With `HELD` the response waits for `sendLate`. */
  delay?: number;
  /** The sandbox first handles the request as usual. Only its response is changed, late or lost. */
  after?: boolean;
  /**
   * For payments, in milliseconds. The money is taken only then, even if the response was lost or the purchase deleted
   * before. With `HELD` it waits for `payLate`.
   */
  payAfter?: number;
  /** How many requests get the response. Without a number, all of them. */
  times?: number;
  /** How many requests are answered as usual before. */
  skip?: number;
}

/** A request that the sandbox has received. */
export interface Received<Body> {
  method: string;
  /** Without "/api/es_ar", so that it reads as in the services. */
  path: string;
  headers: Record<string, string>;
  body: Body;
  /** Undefined until the sandbox has responded. */
  status?: number;
}

/** Money that was taken from a buyer. */
export interface Charge {
  purchase: number;
  /** The last digits of a card, "account", or the name of another way to pay. */
  from: string;
  value: number;
}

/**
 * Starts a new sandbox for each test of the file. The app finds it as in a browser, by the origin of
 * `location`.
 */
export function withSandbox() {
  let sandbox: Sandbox | undefined;
  const control = async (method: string, path: string, body?: unknown): Promise<unknown> => {
    const answer = await sandbox!.call(`/_sandbox${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { 'Content-Type': 'application/json' },
    });
    return answer.status === 204 ? undefined : answer.json();
  };
  const answer = (path: string, forced: ForcedAnswer) => control('POST', '/rules', { path, ...forced });
  const here = {
    url: '',
    control,
    /** From now on, requests to this path get this response. A `*` in the path stands for anything. */
    answer,
    /** Only the next request to this path gets this response. */
    answerOnce: (path: string, forced: Omit<ForcedAnswer, 'times'>) => answer(path, { ...forced, times: 1 }),
    /** Removes all responses that the test has set. */
    answerAsUsual: () => control('DELETE', '/rules'),
    /** Sends the responses that a `delay` holds back, and waits for the requests that haven't arrived yet. */
    sendLate: async (count = 1) => {
      for (let sent = 0; sent < count; await setImmediate())
        sent += ((await control('DELETE', '/delays')) as { sent: number }).sent;
    },
    /** Sends only the oldest response that a `delay` holds back. */
    sendOldest: () => control('DELETE', '/delays/oldest'),
    /** Makes the payments that `payAfter` holds back, and waits for those that haven't arrived yet. */
    payLate: async (count = 1) => {
      for (let made = 0; made < count; await setImmediate())
        made += ((await control('DELETE', '/delays/payments')) as { made: number }).made;
    },
    /** All money that buyers have paid in this test, the oldest first: from which card, and for which purchase. */
    charges: async () => (await control('GET', '/charges')) as Charge[],
    /** All requests whose path contains this text, the oldest first. */
    requests: async <Body = unknown>(text = '') => {
      const all = (await control('GET', '/requests')) as Received<Body>[];
      return all
        .filter(({ path }) => path.includes(text))
        .map((one) => ({ ...one, path: one.path.replace('/api/es_ar', '') }));
    },
    forgetRequests: () => control('DELETE', '/requests'),
  };
  beforeEach(async () => {
    sandbox = await startSandbox();
    here.url = sandbox.url;
    Object.defineProperty(globalThis, 'location', {
      configurable: true,
      value: { origin: here.url, pathname: '/' },
    });
  });
  afterEach(async () => {
    await sandbox?.stop();
    // Requests that were still running fail now. Wait until the app has handled that, or the dialog about it would
    // open in the next test.
    await setImmediate();
    forgetDeeds();
  });
  return here;
}
