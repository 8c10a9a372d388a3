/*
 * Tests how the user's phone is made known to the server: when it is registered, what is sent if
 * something changes, and when nothing may be sent or saved. Most tests dispatch
 * registerDeviceAfterLogin through `run` and compare the device in the store with the requests
 * that the sandbox has received. The last one uses the hook with fake timers and counts how often
 * a registration has begun. Storage is cleared and the phone's id is mocked before each test, so
 * each starts as a phone that holds nothing.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { attribution } from '~/platform/attribution';
import { clearStorage } from '~/platform/storage';
import { answerWith } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import * as auth from '../auth/signInFamilies';
import { configureStore, type AppStore } from '../store';
import { registerDeviceAfterLogin } from './registration';
import { deviceService } from './service';
import { saveDevice, saveDeviceList } from './slice';
import { useDeviceRegistration } from './useDeviceRegistration';

const sandbox = withSandbox();
beforeEach(async () => {
  await clearStorage();
  jest.spyOn(attribution, 'id').mockResolvedValue('this phone');
  jest.spyOn(console, 'debug').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/** The requests about devices that the server has received since the last call. */
async function calls() {
  const all = await sandbox.requests('/devices');
  // Forgetting the requests makes each call of this helper return only what is new, so a test may
  // also call it just to discard the setup.
  await sandbox.forgetRequests();
  // The pattern is greedy and cuts all up to the last "devices", so a path ending in
  // /devices/7/token becomes devices/7/token, whatever comes before.
  return all.map(({ method, path, body }) => [`${method} ${path.replace(/.*devices/, 'devices')}`, body]);
}
async function run(store: AppStore) {
  await store.dispatch(registerDeviceAfterLogin());
  return store.getState().device.currentDevice;
}

test('a phone is registered once, and later only what has changed is sent', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  const device = await run(store);
  expect(device).toMatchObject({ adjust_id: 'this phone', device_token: expect.any(String) });
  expect(await calls()).toEqual([
    ['POST devices', expect.objectContaining({ os: 'web', deviceToken: device.device_token })],
  ]);

  await run(store);
  // Nothing has changed since the first run, so not a single request may go out.
  expect(await calls()).toEqual([]);

  const now = device as Required<typeof device>;
  // Puts an older app version into the store, as after an update of the app. Only that field may
  // be sent, to the id that the device already has.
  store.dispatch(saveDevice({ ...now, app_version: '0.9' }));
  expect(await run(store)).toEqual(device);
  expect(await calls()).toEqual([[`PATCH devices/${now.id}`, { appVersion: now.app_version }]]);

  // A missing token is a change too, but it goes to a path of its own and not along with the other
  // fields.
  store.dispatch(saveDevice({ ...now, device_token: null }));
  expect(await run(store)).toEqual(device);
  expect(await calls()).toEqual([[`PATCH devices/${now.id}/token`, { deviceToken: now.device_token }]]);
});

test('a phone that the server knows already is found among those of the user', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  const device = await run(store);
  await calls();

  store.dispatch(auth.logoutDone());
  await signIn(store, sandbox);
  expect(await run(store)).toEqual(device);
  // After signing out the phone is unknown to the store, so it is sent as if new. The server has
  // it already, and the app then finds it in the user's list and ends up with the same device as
  // before.
  expect((await calls()).map(([line]) => line)).toEqual(['POST devices', 'GET devices']);

  // The list is asked for once.
  store.dispatch(saveDevice({ id: 1, adjust_id: 'other', os_version: '', app_version: '' }));
  // The device in the store has a different adjust_id, so it is not taken for this phone. The list
  // from the run before is still in the store, which spares the GET.
  expect(await run(store)).toEqual(device);
  expect((await calls()).map(([line]) => line)).toEqual(['POST devices']);
});

test('nothing is registered for a guest, without an id of the phone, or for a user who has signed out', async () => {
  const store = configureStore();
  await run(store);
  await signIn(store, sandbox);
  jest.spyOn(attribution, 'id').mockRejectedValueOnce(new Error('no adid'));
  await run(store);
  // Covers both runs above, the guest's and the one whose id could not be read, since calls was
  // not used in between.
  expect(await calls()).toEqual([]);

  jest.spyOn(deviceService, 'createDevice').mockImplementationOnce(async () => {
    // The user signs out while the request is on its way, so the answer comes too late. It must
    // not be saved, or the next user would find a device of somebody else.
    store.dispatch(auth.logoutDone());
    return answerWith({ id: 1, adjust_id: 'this phone', os_version: '1', app_version: '1' });
  });
  await run(store);
  expect(store.getState().device.currentDevice).toEqual({});
});

test('the phone is registered some seconds after each sign-in, unless the user has signed out by then', () => {
  // Has to come before the hook is rendered, so that its timers are fake ones too.
  jest.useFakeTimers();
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useDeviceRegistration, { wrapper });
  const runsAfter = (action: Action, ms: number) => {
    // The `void` drops the dispatched action, so that act gets a callback without a result.
    act(() => void store.dispatch(action));
    jest.advanceTimersByTime(ms);
    // The total since the start of the test, not the number for this step. Reading the phone's id
    // serves as the sign that a registration has begun.
    return jest.mocked(attribution.id).mock.calls.length;
  };
  expect(runsAfter(auth.setLogin({ isLoggedIn: true }), 4999)).toBe(0);
  // One more millisecond completes the 5000. An action that has nothing to do with signing in does
  // not restart the wait, or the count would still be 0.
  expect(runsAfter(saveDeviceList([]), 1)).toBe(1);
  expect(runsAfter(auth.logoutDone(), 5000)).toBe(1);
  expect(runsAfter(auth.setLogin({ isLoggedIn: true }), 3000)).toBe(1);
  // Signing out 3000 ms after the sign-in cancels the wait: 8000 ms have passed by now and the
  // count is still 1. The next sign-in starts a full wait of its own.
  expect(runsAfter(auth.logoutDone(), 5000)).toBe(1);
  expect(runsAfter(auth.setLogin({ isLoggedIn: true }), 5000)).toBe(2);
  jest.useRealTimers();
});
