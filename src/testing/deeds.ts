import { isFailure, isUnsure, type Asked, type Outcome } from '../state/core/ask';
import type { withServer } from './server';

export interface DeedCase {
  /** The sandbox account of the user who sends the request. */
  as: string;
  /** The request that must not be carried out twice. */
  call: { method: string; path: string };
  /** Finds a record for the request. Resolves to the function that sends the request. */
  prepare: () => Promise<() => Promise<Outcome | Asked<unknown>>>;
  /** If the user sends the same once more after a success, it is a new request, for example another message. */
  repeats?: true;
  /** The request that finds out whether the first one was carried out, if it isn't a GET. */
  look?: { method: string; path: string };
}

/** Loses the responses of each request in turn, and checks that the server carries it out only once. */
export function testDeeds(
  { enter, sandbox }: ReturnType<typeof withServer>,
  deeds: Record<string, DeedCase>,
) {
  // Some requests log their failures to the console.
  jest.spyOn(console, 'warn').mockImplementation();

  describe.each(Object.entries(deeds))('%s', (_, { as, call, prepare, repeats, look }) => {
    const { path: sentTo, method } = call;
    const timesSent = async () => {
      const received = await sandbox.requests();
      const path = new RegExp(`${sentTo.replaceAll('*', '[^/]+')}([?].*)?$`);
      return received.filter((one) => one.method === method && path.test(one.path)).length;
    };

    test('counts as successful if only its response is lost', async () => {
      await enter(as);
      const run = await prepare();
      await sandbox.answerOnce(sentTo, { method, status: 'cut', after: true });
      expect(isFailure(await run())).toBe(false);
      expect(await timesSent()).toBe(1);
    });

    test('is not sent again while nobody knows whether it was carried out', async () => {
      await enter(as);
      const run = await prepare();
      await sandbox.answerOnce(sentTo, { method, status: 502, after: true });
      const asking = look ?? { path: '*', method: 'GET' };
      await sandbox.answer(asking.path, { method: asking.method, status: 'cut' });
      expect(isUnsure(await run())).toBe(true);
      expect(isUnsure(await run())).toBe(true);
      await sandbox.answerAsUsual();
      expect(isFailure(await run())).toBe(false);
      expect(await timesSent()).toBe(1);
    });

    if (!repeats)
      test('counts as successful if the server refuses it because it was carried out before', async () => {
        await enter(as);
        const run = await prepare();
        await run();
        expect(isFailure(await run())).toBe(false);
      });

    test('fails if the response is from another server, and is sent again at the next try', async () => {
      await enter(as);
      const run = await prepare();
      await sandbox.answerOnce(sentTo, { method, page: '<html>Ingresá al wifi del hotel</html>' });
      const last = await run();
      expect([isFailure(last), isUnsure(last)]).toEqual([true, false]);
      expect(isFailure(await run())).toBe(false);
      expect(await timesSent()).toBe(2);
    });
  });
}
