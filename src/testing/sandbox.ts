import { startSandbox } from '../../sandbox';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Gives each test of the file a sandbox of its own. The app under test reaches it as a page of its origin would. */
export function withSandbox(): {
  url: string;
  control: (method: string, path: string, body?: unknown) => Promise<unknown>;
} {
  let sandbox: Sandbox | undefined;
  const here = {
    url: '',
    control: async (method: string, path: string, body?: unknown) => {
      const answer = await sandbox!.call(`/_sandbox${path}`, {
        method,
        body: body === undefined ? undefined : JSON.stringify(body),
        headers: { 'Content-Type': 'application/json' },
      });
      return answer.status === 204 ? undefined : answer.json();
    },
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
