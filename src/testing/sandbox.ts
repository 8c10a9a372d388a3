import { startSandbox } from '../../sandbox';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** An answer that the sandbox would not give by itself. */
export interface ForcedAnswer {
  /** Only calls of this method get it. */
  method?: string;
  /** `cut` breaks the connection in place of an answer. */
  status?: number | string;
  body?: unknown;
  /** In place of a body: a page that somebody on the way sends, as a hotel's network does. */
  page?: string;
  /** Milliseconds. */
  delay?: number;
  /** The call takes effect, only its answer is another one, late or lost. */
  after?: boolean;
  /** So many calls get it, without a number all. */
  times?: number;
}

/** Gives each test of the file a sandbox of its own. The app under test reaches it as a page of its origin would. */
export function withSandbox() {
  let sandbox: Sandbox | undefined;
  const control = async (method: string, path: string, body?: unknown): Promise<unknown> => {
    const answer = await sandbox!.call(`/_sandbox${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { 'Content-Type': 'application/json' },
    });
    return answer.status === 204 ? undefined : answer.json();
  };
  const answer = (path: string, forced: ForcedAnswer) => control('POST', '/rules', { path, ...forced });
  const here = {
    url: '',
    control,
    /** What calls to this path are answered from now on; a `*` stands for anything. */
    answer,
    /** The same for the next such call alone. */
    answerOnce: (path: string, forced: Omit<ForcedAnswer, 'times'>) => answer(path, { ...forced, times: 1 }),
    /** Ends all of that. */
    answerAsUsual: () => control('DELETE', '/rules'),
  };
  beforeEach(async () => {
    sandbox = await startSandbox();
    here.url = sandbox.url;
    Object.defineProperty(globalThis, 'location', {
      configurable: true,
      value: { origin: here.url, pathname: '/' },
    });
  });
  afterEach(() => sandbox?.stop());
  return here;
}
