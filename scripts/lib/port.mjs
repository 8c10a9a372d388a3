import { createServer } from 'node:net';

const isFree = (port, host) =>
  new Promise((answer) => {
    const server = createServer();
    server.once('error', () => answer(false));
    server.listen({ port, host }, () => server.close(() => answer(true)));
  });

/** This port or the next one that nothing listens on. */
export async function freePort(port) {
  // A port can be taken on this machine's own address alone, or on all of them.
  while (!((await isFree(port)) && (await isFree(port, '127.0.0.1')))) port += 1;
  return port;
}

/** Waits until the address gives a good answer. */
export async function answers(address) {
  while (!(await fetch(address).catch(() => undefined))?.ok)
    await new Promise((tick) => setTimeout(tick, 200));
}
