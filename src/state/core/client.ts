import { create, isAxiosError, type AxiosResponse } from 'axios';
import { AppConfig } from '~/base/config';
import { appVersion } from '~/platform/device';
import type { Raw } from './body';
import { getDeviceToken } from './deviceToken';

/** The token that a call was sent with goes with its outcome: it tells whose it is. */
interface Sent {
  token?: string;
}
export interface Answer<Body = unknown> extends Sent {
  status: number;
  data: Raw<Body>;
}
/** No answer from 200 to 299, or one that isn't the market's. Without a status none came at all. */
export interface Failure extends Sent {
  status?: number;
  data?: unknown;
  /** "ECONNABORTED" is a time-out. */
  code?: string;
  /** Only the caller hears of it. */
  quiet?: boolean;
}

/** A body that is no JSON. Where the market sends none, it comes from elsewhere, as a hotel's sign-in page does. */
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

const http = create({
  timeout: 60_000,
  // A path never leads to another server, whatever it holds.
  allowAbsoluteUrls: false,
  // The server sets no cookies. To look for one would hold up every request.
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
  /** For requests that the app repeats by itself: only the caller is told of a failure, no dialog opens. */
  quiet?: boolean;
  /** The response may be text that is no JSON, for example a file. */
  text?: boolean;
}

/**
 * Sends one request. Nobody beyond this function sees the HTTP library's own answers and errors, which hold the
 * request too: its token, PIN or password.
 */
async function send<Body>(
  token: string | undefined,
  method: string,
  url: string,
  body?: unknown,
  { signal, quiet, text }: RequestOptions = {},
): Promise<Answer<Body>> {
  const outcome = ({ status, data }: AxiosResponse) => ({
    status,
    data: data instanceof Text ? data.text : data,
    token,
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
  const answer = await http
    .request({ baseURL, method, url, data, headers, signal })
    .catch((error: unknown) => {
      const { response, code } = isAxiosError(error) ? error : {};
      throw failure(response ? outcome(response) : { code, token });
    });
  if (answer.data instanceof Text && !text) throw failure(outcome(answer));
  return outcome(answer);
}

/**
 * Functions that send requests with the token that `readToken` returns. The token is read first, and then the body is
 * awaited if it is a promise, as that of `formData`: another user may sign in while the files of an upload are read, and
 * the upload must not be sent with her token.
 */
export const callsWith = (readToken: () => string | undefined) => ({
  get: <Body>(path: string, options?: RequestOptions) =>
    send<Body>(readToken(), 'get', path, undefined, options),
  delete: <Body>(path: string, options?: RequestOptions) =>
    send<Body>(readToken(), 'delete', path, undefined, options),
  post: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
    send<Body>(readToken(), 'post', path, body, options),
  put: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
    send<Body>(readToken(), 'put', path, body, options),
  patch: <Body>(path: string, body?: unknown, options?: RequestOptions) =>
    send<Body>(readToken(), 'patch', path, body, options),
});

/** Sends requests without a token, as a guest. To send them as the signed-in user, use `member`. */
export const ApiClient = callsWith(() => undefined);
