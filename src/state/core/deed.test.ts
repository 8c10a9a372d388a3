import { catchUp, doOnce } from './deed';

test('a record that cannot be read is asked for less and less often, and then no more', async () => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  const find = async () => {
    times.push(Date.now() / 1000);
    throw new Error('The server cannot read it');
  };
  await doOnce({ of: 'a payment', find }, async () => ({ failure: { status: 500 } }), jest.fn());
  for (let second = 0; second < 3600; second += 5) {
    await jest.advanceTimersByTimeAsync(5000);
    catchUp();
  }
  expect(times).toEqual([0, 5, 15, 75, 375, 1275]);
  jest.useRealTimers();
});
