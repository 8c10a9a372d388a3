/*
 * Checks that broken or unexpected input gets an answer below status 500 and leaves the sandbox
 * working. Generated requests go through a signed-in client, call by call, while raw writes
 * hand-made HTTP to the port, because an ordinary client would correct or reject such text. The
 * tests share one sandbox, so harm done by an earlier request can show in a later one.
 */
import { once } from 'node:events';
import { connect } from 'node:net';
import { calls } from './routes';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeAll(async () => {
  sandbox = await trySandbox();
});
afterAll(() => sandbox.stop());

/**
 * Sends raw text and returns the first line of the response. `half` disconnects before the request is
 * complete.
 */
async function raw(text: string, half = false) {
  const socket = connect(Number(new URL(sandbox.url).port), '127.0.0.1');
  socket.write(text);
  if (half) {
    // Gives the server time to start on the partial request. Destroying the socket at once could
    // drop the text before it is sent.
    await new Promise((sent) => setTimeout(sent, 20));
    socket.destroy();
    return '';
  }
  // The first chunk is enough for the status line. A close without data doesn't settle this wait,
  // so the text must be one that gets an answer.
  const [data] = await once(socket, 'data');
  socket.destroy();
  return String(data).split('\r\n')[0];
}

const oddValues = [
  null,
  true,
  [],
  {},
  [null],
  '',
  '__proto__',
  -1,
  1e99,
  'x'.repeat(20_000),
  { __proto__: null, a: 1 },
];

/** All requests to one call that have an odd value somewhere. */
function oddRequests({ method, path, takes }: (typeof calls)[number]): [line: string, body?: unknown][] {
  // Fills each placeholder except {user}: /products/{id}/comments becomes
  // /products/__proto__/comments. {user} stays for the client to replace with its own id.
  const line = `${method} ${path.replace(/\{(?!user\})\w+\}/g, '__proto__')}`;
  const names = Object.keys({ ...takes.body, ...takes.query });
  return oddValues.flatMap((odd): [string, unknown?][] => {
    const everywhere = names.map((name) => [name, odd] as const);
    if (method === 'GET') {
      return [[`${line}?${new URLSearchParams(everywhere.map(([name]) => [name, JSON.stringify(odd)]))}`]];
    }
    // With two names, each odd value gives four bodies: the value itself, an object with it in
    // both fields, and one object for each field alone.
    const bodies = [odd, Object.fromEntries(everywhere), ...names.map((name) => ({ [name]: odd }))];
    return bodies.map((body) => [line, body]);
  });
}

test('no value in any field of any call makes the sandbox fail', async () => {
  const failures: unknown[] = [];
  for (const call of calls) {
    // Signs in again for each call, because some of them close the account.
    const me = await sandbox.signIn('buyer');
    const ask = async (line: string, body: unknown) => {
      const { status } = await me.ask(line, body);
      // Collected instead of thrown, so that one run lists all failing requests with their bodies.
      if (status >= 500) failures.push([line, body, status]);
    };
    await Promise.all(oddRequests(call).map(([line, body]) => ask(line, body)));
  }
  expect(failures).toEqual([]);
});

test('requests that no client should send are refused or dropped, and the next one is answered', async () => {
  const login = 'POST /api/es_ar/authentication/login HTTP/1.1\r\nHost: x\r\n';
  const form = 'Content-Type: multipart/form-data; boundary=b\r\n';
  const bad = 'HTTP/1.1 400 Bad Request';
  // The body has the promised five bytes, so the request is complete and it is the JSON that
  // breaks off.
  expect(await raw(`${login}Content-Length: 5\r\n\r\n{"a":`)).toBe(bad);
  expect(await raw(`${login}${form}Content-Length: 9\r\n\r\n--b\r\nbad\r`)).toBe(bad);
  expect(await raw('GET /api/es_ar/users/%E0%A4%A HTTP/1.1\r\nHost: x\r\n\r\n')).toBe(
    'HTTP/1.1 404 Not Found',
  );
  // Promises 900000 bytes, sends five and disconnects, which leaves the server in the middle of a
  // form.
  await raw(`${login}${form}Content-Length: 900000\r\n\r\n--b\r\n`, true);
  const huge = await sandbox.call('/api/es_ar/authentication/login', {
    method: 'POST',
    body: new Uint8Array(65 * 1024 * 1024),
  });
  expect(huge.status).toBe(400);
  expect((await sandbox.call('/api/heartbeat')).status).toBe(200);
});

test('failures can be read by a page of another origin, the controls cannot', async () => {
  const failed = await sandbox.call('/api/es_ar/users/1/stats/private');
  expect([failed.status, failed.headers.get('Access-Control-Allow-Origin')]).toEqual([401, '*']);
  const asked = await sandbox.call('/api/es_ar/users/1', { method: 'OPTIONS' });
  expect(asked.headers.get('Access-Control-Allow-Headers')).toContain('X-Device');
  const outbox = await sandbox.call('/_sandbox/outbox');
  expect(outbox.headers.get('Access-Control-Allow-Origin')).toBeNull();
});
