import { createAdaptorServer } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { AddressInfo } from 'node:net';
import { controls } from './controls';
import { addCalls, frontDoor, newRoutes, type Sandbox } from './core/server';
import { emptyMarket, type Market } from './data/market';
import { addAccounts } from './data/accounts';
import { heartbeat, calls } from './routes';

interface Options {
  /** Any free one when absent. */
  port?: number;
  /** This machine only, unless told otherwise. */
  host?: string;
  /** Fills the empty market instead of the usual accounts. */
  seeds?: (market: Market, password: string) => void;
  /** Of all seeded accounts. */
  password?: string;
}

export async function startSandbox({
  port = 0,
  host = '127.0.0.1',
  seeds = addAccounts,
  password = process.env.SANDBOX_PASSWORD || 'zofzof123',
}: Options = {}) {
  const sandbox: Sandbox = {
    market: emptyMarket(),
    rules: [],
    requests: [],
    password,
    reset() {
      sandbox.market = emptyMarket();
      sandbox.rules = [];
      sandbox.requests = [];
      seeds(sandbox.market, password);
    },
  };
  sandbox.reset();

  const routes = newRoutes();
  addCalls(routes, '/api', heartbeat, sandbox);
  addCalls(routes, '/api/es_ar', calls, sandbox);
  controls(routes, sandbox);
  const enter = frontDoor(routes, sandbox);

  const server = createAdaptorServer({
    fetch: (request, { incoming }) =>
      enter(request).catch(() => {
        incoming.socket.destroy();
        return RESPONSE_ALREADY_SENT;
      }),
  });
  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(port, host, listening);
  });
  const { port: given } = server.address() as AddressInfo;

  return {
    url: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${given}`,
    /** Asks a path without a port: `call('/api/heartbeat')`. */
    call: (path: string, init?: RequestInit) => enter(new Request(`http://localhost${path}`, init)),
    stop: () =>
      new Promise<void>((done) => {
        server.close(() => done());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
