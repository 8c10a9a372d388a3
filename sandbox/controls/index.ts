import { refuse } from '../core/refuse';
import { readRule } from '../core/rules';
import type { Routes, Sandbox } from '../core/server';

/** What tests and people change from outside. */
export function controls(routes: Routes, sandbox: Sandbox) {
  const body = (received: { body: unknown; fault?: Error }): object => {
    if (received.fault) throw received.fault;
    if (!received.body || typeof received.body !== 'object') throw refuse(400, 'The body must be an object');
    return received.body;
  };

  routes.get('/_sandbox/accounts', (c) =>
    c.json(
      [...sandbox.market.users.values()].flatMap(({ seed, username, password }) =>
        seed ? [{ key: seed.key, username, password, about: seed.about }] : [],
      ),
    ),
  );
  routes.get('/_sandbox/outbox', (c) => c.json(sandbox.market.outbox));
  routes.get('/_sandbox/requests', (c) => c.json(sandbox.requests));
  routes.delete('/_sandbox/requests', (c) => {
    sandbox.requests = [];
    return c.body(null, 204);
  });
  routes.post('/_sandbox/rules', (c) => {
    sandbox.rules.push(readRule(body(c.env.received)));
    return c.body(null, 204);
  });
  routes.delete('/_sandbox/rules', (c) => {
    sandbox.rules = [];
    return c.body(null, 204);
  });
}
