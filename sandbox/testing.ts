import { type Options, startSandbox } from '.';
import type { Message } from './data/model';

type Answer<T> = { status: number; body: T };

/**
 * Starts a sandbox for tests of the sandbox itself. `ask` takes the same line as the declaration of a call:
 * `ask('GET /home')`.
 */
export async function trySandbox(options?: Options) {
  const sandbox = await startSandbox(options);

  async function ask<T = unknown>(line: string, body?: unknown, token?: string): Promise<Answer<T>> {
    const [method, path = ''] = line.split(' ');
    const answer = await sandbox.call(path.startsWith('/_sandbox') ? path : `/api/es_ar${path}`, {
      method,
      body: body === undefined || body instanceof FormData ? (body as FormData) : JSON.stringify(body),
      headers: token ? { Authorization: `Bearer ${token}` } : undefined,
    });
    const text = await answer.text();
    const isJson = answer.headers.get('Content-Type')?.includes('json');
    return { status: answer.status, body: (isJson ? JSON.parse(text) : text || undefined) as T };
  }

  const as = (token: string, id: number) => ({
    id,
    token,
    /** `{user}` in the line becomes the account's own id. */
    ask: <T = unknown>(line: string, body?: unknown) =>
      ask<T>(line.replace('{user}', String(id)), body, token),
  });

  return {
    ...sandbox,
    ask,
    as,
    /** Signs in the account with this key. */
    async signIn(key: string) {
      const accounts =
        await ask<{ key: string; username: string; password: string }[]>('GET /_sandbox/accounts');
      const account = accounts.body.find((one) => one.key === key);
      const { body } = await ask<{ token: string; data: { id: number } }>(
        'POST /authentication/login',
        account,
      );
      return { ...as(body.token, body.data.id), username: account!.username };
    },
    /** The latest message in the outbox. */
    async lastMessage() {
      const { body } = await ask<(Message & { pin: string })[]>('GET /_sandbox/outbox');
      return body[0]!;
    },
  };
}
