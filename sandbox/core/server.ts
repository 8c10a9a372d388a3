import { Hono } from 'hono';
import type { Market } from '../data/market';
import type { Call } from './call';
import { receive, type Received } from './received';
import { Refusal } from './refuse';
import { applyRules, type Rule } from './rules';

/** A request as it was received, for tests and people to look at. */
export interface LoggedRequest {
  method: string;
  path: string;
  headers: Record<string, string>;
  body?: unknown;
  /** Absent while the answer is under way. */
  status?: number | 'cut';
  at: Date;
}

/** One running sandbox: the market and what was set from outside. */
export interface Sandbox {
  market: Market;
  rules: Rule[];
  requests: LoggedRequest[];
  password: string;
  reset(): void;
}

const LONGEST_LOG = 5000;

const crossOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'X-Zof-Agent, X-Zof-App-Version, X-Device, Authorization, Content-Type',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
};

/** Addresses of this server are kept without its origin, because phones reach it by another one. */
export const HERE = 'sandbox://here';

function send(value: unknown, origin: string): Response {
  if (value instanceof Response) return value;
  if (value === undefined) return new Response(null, { status: 204 });
  const json = JSON.stringify(value).replaceAll(HERE, origin);
  return new Response(json, { headers: { 'Content-Type': 'application/json' } });
}

/** Uploads are logged by name, type and size. */
function loggable(body: unknown): unknown {
  return JSON.parse(
    JSON.stringify(body ?? null, (_, value) =>
      value?.bytes instanceof Uint8Array
        ? { name: value.name, type: value.type, size: value.bytes.length }
        : value,
    ),
  );
}

type Env = { Bindings: { received: Received } };
export type Routes = Hono<Env>;

/** Literal parts go before `{...}` ones, whatever the order of the lists. */
const byPath = (a: Call, b: Call) => (a.path < b.path ? -1 : 1);

export function addCalls(routes: Routes, prefix: string, calls: Call[], sandbox: Sandbox) {
  for (const call of [...calls].sort(byPath)) {
    routes.on(call.method, prefix + call.path.replace(/\{(\w+)\}/g, ':$1'), async (c) =>
      send(await call.answer(c.env.received, c.req.param(), sandbox.market), new URL(c.req.url).origin),
    );
  }
}

export function newRoutes(): Routes {
  const routes: Routes = new Hono();
  routes.notFound((c) => c.json({ message: 'Not found' }, 404));
  routes.onError((error, c) => {
    if (error instanceof Refusal) return Response.json(error.body, { status: error.status });
    console.error(error);
    return c.json({ message: 'The sandbox has a fault' }, 500);
  });
  return routes;
}

/** What every request goes through: the log, the rules, then its own call. */
export function frontDoor(routes: Routes, sandbox: Sandbox) {
  return async (request: Request): Promise<Response> => {
    const { pathname } = new URL(request.url);
    if (pathname.startsWith('/_sandbox')) return routes.fetch(request, { received: await receive(request) });
    if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers: crossOrigin });

    const received = await receive(request);
    const entry: LoggedRequest = {
      method: received.method,
      path: received.path + received.search,
      headers: received.headers,
      body: loggable(received.body),
      at: new Date(),
    };
    if (pathname.startsWith('/api/')) sandbox.requests.push(entry);
    if (sandbox.requests.length > LONGEST_LOG) sandbox.requests.shift();
    try {
      const forced = await applyRules(sandbox.rules, received);
      const answer = forced ?? (await routes.fetch(request, { received }));
      for (const [name, value] of Object.entries(crossOrigin)) answer.headers.set(name, value);
      entry.status = answer.status;
      return answer;
    } catch (error) {
      entry.status = 'cut';
      throw error;
    }
  };
}
