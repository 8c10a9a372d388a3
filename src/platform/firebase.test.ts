/*
 * Checks that neither an empty list of apps nor a failing import lets the loader run.
 */
import { firebase } from './firebase';

test.each([
  ['the project is not in the build', () => ({ getApps: () => [] })],
  [
    'the library fails when it is loaded',
    () => {
      throw new Error('no native module');
    },
  ],
])('a part of Firebase is left out when %s', async (_, library) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.doMock('@react-native-firebase/app', library);
  const load = jest.fn();
  expect(await firebase(load)()).toBeNull();
  expect(load).not.toHaveBeenCalled();
  // Otherwise the next row would get the library that this one has cached.
  jest.resetModules();
});
