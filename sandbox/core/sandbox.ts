import type { Market } from '../data/model';
import type { Received } from './received';
import type { Delays, Rule } from './rules';

/** A received request, kept so that tests and people can look at it. */
export interface LoggedRequest {
  method: string;
  /** Includes the query. */
  path: string;
  headers: Record<string, string>;
  /** Uploaded files are logged by name, type and size only. */
  body?: unknown;
  /** Undefined until the response is sent. */
  status?: number | 'cut';
  at: Date;
}

/** One running sandbox: its market, the rules for forced responses, and the log of requests. */
export interface Sandbox {
  market: Market;
  rules: Rule[];
  late: Delays;
  latePayments: Delays;
  /** Oldest first. */
  requests: LoggedRequest[];
  reset(): void;
}

const LONGEST_LOG = 5000;

export function log(sandbox: Sandbox, { method, path, search, headers, body }: Received): LoggedRequest {
  const plain = JSON.stringify(body, (_, value) =>
    value?.bytes instanceof Uint8Array
      ? { name: value.name, type: value.type, size: value.bytes.length }
      : value,
  );
  const entry: LoggedRequest = {
    method,
    path: path + search,
    headers,
    body: plain && JSON.parse(plain),
    at: new Date(),
  };
  sandbox.requests.push(entry);
  if (sandbox.requests.length > LONGEST_LOG) sandbox.requests.shift();
  return entry;
}
