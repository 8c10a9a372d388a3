/*
 * Connects the declared calls to Hono and wraps the router in a front door. An API request is read
 * once, logged, passed through the rules and, unless a rule prevents it, routed to its call, whose
 * value `answer` turns into a response. The parsed request travels to the handler through Hono's
 * `env`, since the body stream can't be read twice.
 */
import { Hono } from 'hono';
import { letDueHappen } from '../data/due';
import { answer } from './answer';
import type { Call } from './call';
import { receive, type Received } from './received';
import { Refusal } from './refuse';
import { answerByRules } from './rules';
import { log, type Sandbox } from './sandbox';

export type Routes = Hono<{ Bindings: { received: Received } }>;

const crossOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'X-Zof-Agent, X-Zof-App-Version, X-Device, Authorization, Content-Type',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
};

export function newRoutes(): Routes {
  // Not strict, so a path with a slash at its end matches too.
  const routes: Routes = new Hono({ strict: false });
  routes.notFound(({ req }) => {
    const message = `The sandbox has no call "${req.method} ${req.path}": see sandbox/routes/index.ts`;
    if (req.path.startsWith('/api/')) console.error(message);
    return Response.json({ message }, { status: 404 });
  });
  routes.onError((error) => {
    // Refusals are expected results and stay out of the console; other errors are printed and
    // become a 500.
    if (error instanceof Refusal) return Response.json(error.body, { status: error.status });
    console.error(error);
    return Response.json({ message: 'The sandbox failed: its console shows the error' }, { status: 500 });
  });
  return routes;
}

/** Throws if two calls differ only in the names of their parameters, because the second would never run. */
function refuseTwins(calls: Call[]) {
  const known = new Map<string, string>();
  for (const { method, path } of calls) {
    // "/offers/{id}" and "/offers/{offer}" both become "/offers/{}" and so collide, if their
    // methods are equal.
    const pattern = `${method} ${path.replace(/\{\w+\}/g, '{}')}`;
    const twin = known.get(pattern);
    if (twin) throw new Error(`The sandbox has two calls for one path: ${method} ${twin} and ${path}`);
    known.set(pattern, path);
  }
}

export function addCalls(routes: Routes, prefix: string, calls: Call[], sandbox: Sandbox) {
  refuseTwins(calls);
  // "/offers/seller" must be registered before "/offers/{id}", which would match it too. Sorting does that,
  // because "{" comes after all letters.
  const ordered = [...calls].sort((a, b) => (a.path < b.path ? -1 : 1));
  for (const call of ordered) {
    // "/relations/{id}/steps" becomes "/relations/:id/steps" after the prefix. Without its last
    // slash, a call for "/" answers at the prefix itself.
    const path = (prefix + call.path).replace(/\{(\w+)\}/g, ':$1').replace(/\/$/, '');
    routes.on(call.method, path, async (c) => {
      // Runs before the call, so that the call sees the market after whatever was due.
      letDueHappen(sandbox.market);
      const value = await call.answer(c.env.received, c.req.param(), sandbox.market);
      return answer(value, new URL(c.req.url).origin);
    });
  }
}

/**
 * Handles every request: logs it, applies the rules, then runs its call. Requests to the controls are neither
 * logged nor subject to rules.
 */
export function frontDoor(routes: Routes, sandbox: Sandbox) {
  return async (request: Request): Promise<Response> => {
    const { pathname } = new URL(request.url);
    if (/^\/_sandbox(\/|$)/.test(pathname)) {
      return routes.fetch(request, { received: await receive(request) });
    }
    // Preflights end here, so they don't use up the `skip` or `times` of a rule.
    if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers: crossOrigin });

    const received = await receive(request);
    // Logged before the rules run, so a delayed request is already visible, without a status.
    const entry = pathname.startsWith('/api/') ? log(sandbox, received) : undefined;
    try {
      // A function, because a rule decides when the call runs, or whether it does.
      const call = async () => routes.fetch(request, { received });
      const response = await answerByRules(sandbox, received, call);
      // Forced responses get these headers too, or a browser would hide them from the app.
      for (const [name, value] of Object.entries(crossOrigin)) response.headers.set(name, value);
      if (entry) entry.status = response.status;
      return response;
    } catch (error) {
      if (entry) entry.status = 'cut';
      throw error;
    }
  };
}
