/*
 * Checks that `createDeviceToken` replaces the stored token, and that reading gives null without a
 * usable one.
 */
import { validate, version } from 'uuid';
import { createDeviceToken, getDeviceToken } from './deviceToken';

test('each new device token is another UUID, and a damaged one counts as none', async () => {
  expect(await getDeviceToken()).toBeNull();
  await createDeviceToken();
  const first = await getDeviceToken();
  expect(validate(first) && version(first!)).toBe(5);
  await createDeviceToken();
  expect(await getDeviceToken()).not.toBe(first);

  // The first text makes `JSON.parse` throw; the second parses, but has no `token`.
  for (const damaged of ['{"tok', '{"date":"x"}', '']) {
    localStorage.setItem('zof.ZOF_DEVICE_TOKEN', damaged);
    expect(await getDeviceToken()).toBeNull();
  }
});
