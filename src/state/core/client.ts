import { create, isAxiosError, type AxiosProgressEvent, type AxiosResponse } from 'axios';
import { AppConfig } from '~/base/config';
import { appVersion } from '~/platform/device';
import type { Raw } from './body';
import { getDeviceToken } from './deviceToken';
import { getUser } from './session';

interface Sent {
  /** The user with whose token the request was sent. It shows whether another one has signed in since then. */
  user?: number | null;
}
/** A response with a status from 200 to 299. */
export interface Answer<Body = unknown> extends Sent {
  status: number;
  data: Raw<Body>;
  /** The same was asked again later, and the response to that has already arrived. */
  isOutdated?: boolean;
}
/** What a failed request rejects with. */
export interface Failure extends Sent {
  /**
   * Undefined if no response came. Also 200 to 299, if the response isn't from our server but for example the
   * sign-in page of a hotel's network.
   */
  status?: number;
  data?: unknown;
  /** Why no response came: "ECONNABORTED" is a time-out. */
  code?: string;
  /** Whether all files of an upload were sent before the connection broke, so that the server may have them. */
  isSent?: boolean;
  /** Only the caller is told of this failure, not `watchFailures`. */
  quiet?: boolean;
  /** The user knows the reason: her session had ended. Nothing was carried out. */
  told?: boolean;
}

/** A response body that isn't JSON. Unless the request expects text, it can't be from our server. */
class Text {
  constructor(readonly text: string) {}
}
function readBody(body: unknown): unknown {
  if (typeof body !== 'string' || !body.trim()) return body;
  try {
    return JSON.parse(body);
  } catch {
    return new Text(body);
  }
}

/** How long the app waits for a response, in milliseconds. Photos take minutes on a slow line. */
const PATIENCE = { usual: 60_000, upload: 300_000 };

const http = create({
  // Otherwise a path that is a whole URL would send the user's token to another server.
  allowAbsoluteUrls: false,
  // The server sets no cookies, and looking for one would delay every request.
  xsrfCookieName: '',
  transformResponse: readBody,
});

async function deviceHeader(): Promise<Record<string, string>> {
  const token = await getDeviceToken();
  return token ? { 'X-Device': token } : {};
}

/** There is no option for the user's token: `member` always sends it, `ApiClient` never does. */
export interface RequestOptions {
  /** Aborts the request: it fails at once, and a later response is ignored. */
  signal?: AbortSignal;
  /**
   * Only the caller is told of a failure, the app opens no dialog. For requests that the app repeats by itself, and for
   * those whose page tells of every failure in its own way.
   */
  quiet?: boolean;
  /** The response may be text that is no JSON, for example a file. */
  text?: boolean;
  /**
   * For what takes money out of the user's hands: the token that she had when she asked for it. If her session has ended
   * since, the request fails with status 401 in place of being sent by itself when she has signed in again.
   */
  signIn?: string;
}

/**
 * Sends one request. It resolves to an `Answer` and rejects with a `Failure`, never with the objects of the
 * HTTP library: these also contain the request, so that a token, PIN or password could get into a log.
 */
async function send<Body>(
  token: string | undefined,
  method: string,
  url: string,
  body?: unknown,
  { signal, quiet, text }: RequestOptions = {},
): Promise<Answer<Body>> {
  const user = token === undefined ? undefined : getUser();
  const outcome = ({ status, data }: AxiosResponse) => ({
    status,
    data: data instanceof Text ? data.text : data,
    user,
  });
  const failure = (fields: Failure): Failure => (quiet ? { ...fields, quiet } : fields);
  const data = await body;
  const headers = {
    'X-Zof-Agent': 'APP',
    'X-Zof-App-Version': appVersion(),
    ...(await deviceHeader()),
    ...(token !== undefined && { Authorization: `Bearer ${token}` }),
  };
  const baseURL = `${AppConfig.API}/es_ar`;
  let isSent = false;
  const upload = {
    timeout: PATIENCE.upload,
    onUploadProgress: ({ loaded, total = 0 }: AxiosProgressEvent) => void (isSent = loaded >= total),
  };
  const waiting = data instanceof FormData ? upload : { timeout: PATIENCE.usual };
  const answer = await http
    .request({ baseURL, method, url, data, headers, signal, ...waiting })
    .catch((error: unknown) => {
      const { response, code } = isAxiosError(error) ? error : {};
      throw failure(response ? outcome(response) : { code, user, isSent });
    });
  if (answer.data instanceof Text && !text) throw failure(outcome(answer));
  return outcome(answer);
}

let asked = 0;
/** For each path the number of the newest request that was answered. */
const answered = new Map<string, number>();

async function inOrder<Body>(path: string, request: Promise<Answer<Body>>): Promise<Answer<Body>> {
  const number = (asked += 1);
  const answer = await request;
  const isOutdated = number < (answered.get(path) ?? 0);
  if (!isOutdated) answered.set(path, number);
  return { ...answer, isOutdated };
}

type Send = <Answer>(send: () => Promise<Answer>, signIn?: string) => Promise<Answer>;

/**
 * Functions that send requests with the token that `readToken` returns. A body can be a promise, as that of
 * `formData`. The token is read before the body is awaited, because another user may sign in while the files
 * of an upload are read, and the upload must not be sent with her token. `through` can delay or repeat a request.
 */
export const callsWith = (readToken: () => string | undefined, through: Send = (send) => send()) => {
  const call = <Body>(method: string, path: string, body?: unknown, options?: RequestOptions) =>
    through(() => send<Body>(readToken(), method, path, body, options), options?.signIn);
  return {
    get: <Body>(path: string, options?: RequestOptions) =>
      inOrder(path, call<Body>('get', path, undefined, options)),
    delete: <Body>(path: string, options?: RequestOptions) => call<Body>('delete', path, undefined, options),
    post: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
      call<Body>('post', path, body, options),
    put: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
      call<Body>('put', path, body, options),
    patch: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
      call<Body>('patch', path, body, options),
  };
};

/** Sends requests without a token, as a guest. To send them as the signed-in user, use `member`. */
export const ApiClient = callsWith(() => undefined);
