import { createAdaptorServer } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { AddressInfo } from 'node:net';
import { controls } from './controls';
import type { Sandbox } from './core/sandbox';
import { addCalls, frontDoor, newRoutes } from './core/server';
import { emptyMarket } from './data/market';
import type { Market } from './data/model';
import { pages } from './pages';
import { pictures } from './pictures';
import { calls, heartbeat } from './routes';
import { gateway } from './routes/gateway';
import { type SeedOptions, usualSeeds } from './seeds';

export interface Options {
  /** A free port is chosen by default. */
  port?: number;
  /** The address to listen on. By default only this machine can connect. */
  host?: string;
  /** Folder of the built browser app, served on every path that is not the sandbox's own. */
  app?: string;
  /** Fills the market in place of the usual seeds. */
  seeds?: (market: Market, options: SeedOptions) => void;
  /** The password of all seeded accounts. */
  password?: string;
  /** How many products are on sale at least; the usual seeds have some two hundred. */
  products?: number;
}

export async function startSandbox({
  port = 0,
  host = '127.0.0.1',
  app,
  seeds = usualSeeds,
  password = process.env.SANDBOX_PASSWORD || 'zofzof123',
  products = 0,
}: Options = {}) {
  const fresh = () => {
    const market = emptyMarket();
    seeds(market, { password, products });
    market.opened = new Date();
    const late = new Set<AbortController>();
    return { market, rules: [], late, latePayments: new Set<AbortController>(), requests: [] };
  };
  const sandbox: Sandbox = { ...fresh(), reset: () => void Object.assign(sandbox, fresh()) };

  const routes = newRoutes();
  addCalls(routes, '/api', heartbeat, sandbox);
  addCalls(routes, '/api/es_ar', calls, sandbox);
  addCalls(routes, '/gateway', gateway, sandbox);
  addCalls(routes, '/_sandbox', controls(sandbox), sandbox);
  pictures(routes, sandbox);
  pages(routes, sandbox, app);
  const enter = frontDoor(routes, sandbox);

  const server = createAdaptorServer({
    // A text written to the help desk is sent in the URL, which would exceed Node's default of 16 KB.
    serverOptions: { maxHeaderSize: 80 * 1024 },
    fetch: (request, { incoming }) =>
      enter(request).catch(() => {
        // A rule cuts the connection. If Chromium received nothing at all, it would repeat the request by
        // itself, so it gets a response that it can't parse.
        incoming.socket.write('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
        incoming.socket.destroySoon();
        return RESPONSE_ALREADY_SENT;
      }),
  });
  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(port, host, listening);
  });
  const address = server.address() as AddressInfo;

  return {
    /** The URL under which this machine reaches the sandbox. */
    url: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${address.port}`,
    /** Handles a request without going over the network: `call('/api/heartbeat')`. */
    call: (path: string, init?: RequestInit) => enter(new Request(`http://localhost${path}`, init)),
    stop: () =>
      new Promise<void>((stopped) => {
        server.close(() => stopped());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
