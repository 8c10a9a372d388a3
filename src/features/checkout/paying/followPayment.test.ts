/*
 * Checks the time limit of `followPayment` with a dispatch that never answers, using fake timers.
 */
import { followPayment } from './followPayment';

test('if the server doesn’t answer, it gives up after half a minute', async () => {
  jest.useFakeTimers();
  const silent = (() => new Promise(() => undefined)) as never;
  const outcome = followPayment(1)(silent, silent, undefined);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  // If the outcome is still pending, the plain string wins the race, and the test fails at once
  // instead of hanging.
  expect(await Promise.race([outcome, 'still waiting'])).toBe('inReview');
});
