import { create, isAxiosError, type AxiosResponse } from 'axios';
import { AppConfig } from '~/base/config';
import { appVersion } from '~/platform/device';
import type { Raw } from './body';
import { getDeviceToken } from './deviceToken';
import type { RequestConfig } from './session';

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

/**
 * Sends one request. Nobody beyond this function sees the HTTP library's own answers and errors, which hold the
 * request too: its token, PIN or password.
 */
async function send<Body>(
  method: string,
  url: string,
  data?: unknown,
  config?: RequestConfig,
): Promise<Answer<Body>> {
  const token = config?.headers.Authorization?.replace('Bearer ', '');
  const outcome = ({ status, data: body }: AxiosResponse) => ({
    status,
    data: body instanceof Text ? body.text : body,
    token,
  });
  const failure = (fields: Failure): Failure => (config?.quiet ? { ...fields, quiet: true } : fields);
  const headers = {
    'X-Zof-Agent': 'APP',
    'X-Zof-App-Version': appVersion(),
    ...(await deviceHeader()),
    ...config?.headers,
  };
  const baseURL = `${AppConfig.API}/es_ar`;
  const { signal, text } = config ?? {};
  const answer = await http
    .request({ baseURL, method, url, data, headers, signal })
    .catch((error: unknown) => {
      const { response, code } = isAxiosError(error) ? error : {};
      throw failure(response ? outcome(response) : { code, token });
    });
  if (answer.data instanceof Text && !text) throw failure(outcome(answer));
  return outcome(answer);
}

/** Every call to the marketplace goes through here, but for the heartbeat. */
export const ApiClient = {
  get: <Body>(path: string, config?: RequestConfig) => send<Body>('get', path, undefined, config),
  delete: <Body>(path: string, config?: RequestConfig) => send<Body>('delete', path, undefined, config),
  post: <Body>(path: string, body?: unknown, config?: RequestConfig) =>
    send<Body>('post', path, body, config),
  put: <Body>(path: string, body?: unknown, config?: RequestConfig) => send<Body>('put', path, body, config),
  patch: <Body>(path: string, body?: unknown, config?: RequestConfig) =>
    send<Body>('patch', path, body, config),
};
