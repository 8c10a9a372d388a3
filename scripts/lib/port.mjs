import { createServer } from 'node:net';

const isFree = (port, host) =>
  new Promise((answer) => {
    const server = createServer();
    server.once('error', () => answer(false));
    server.listen({ port, host }, () => server.close(() => answer(true)));
  });

/** This port, or the next one that is free. */
export async function freePort(port) {
  // A port can be in use on 127.0.0.1 only, or on all addresses.
  while (!((await isFree(port)) && (await isFree(port, '127.0.0.1')))) port += 1;
  return port;
}

/** Waits until a request to this address succeeds. */
export async function answers(address) {
  while (!(await fetch(address).catch(() => undefined))?.ok)
    await new Promise((tick) => setTimeout(tick, 200));
}
