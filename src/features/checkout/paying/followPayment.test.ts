import { followPayment } from './followPayment';

test('nobody waits longer than half a minute for a server that is silent', async () => {
  jest.useFakeTimers();
  const silent = (() => new Promise(() => undefined)) as never;
  const outcome = followPayment(1)(silent, silent, undefined);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(await Promise.race([outcome, 'still waiting'])).toBe('open');
});
