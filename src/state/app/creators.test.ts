/*
 * Runs `checkAppVersion` on a real store, with the installed version fixed at 2.4.0, and reads the
 * open dialogs from `modal.modals`. `says` must set the heartbeat's answer before the dispatch
 * that is to receive it.
 */
import { withSandbox } from '~/testing/sandbox';
import { configureStore } from '../store';
import { checkAppVersion } from './creators';
import { setLastUpdateCheck } from './slice';

jest.mock('~/platform/device', () => ({
  ...jest.requireActual('~/platform/device.web'),
  appVersion: () => '2.4.0',
}));
const sandbox = withSandbox();

// Version parts count as numbers, so 2.10 is newer than 2.4.0 although it sorts before it as text.
// 'Too old for both' expects one dialog, because a required update rules out the advised one;
// maintenance rules out neither.
test.each([
  ['as old as allowed and advised', { min: '2.4.0', recommended: '2.4.0' }, []],
  ['the shorter version counts as older', { min: '2.4.0.0' }, ['mustUpdate']],
  ['and the longer one as newer', { min: '2.4' }, []],
  ['too old for both', { min: '2.10', recommended: '3.0' }, ['mustUpdate']],
  ['only advised', { min: '2.4', recommended: '2.4.1' }, ['update']],
  ['nothing said', {}, []],
  ['maintenance comes first', { maintenance: true, min: '3.0' }, ['maintainance', 'mustUpdate']],
])(
  'opens the right dialogs for maintenance and updates: %s',
  async (_, { maintenance, min, recommended }: Says, dialogs) => {
    const store = configureStore();
    await says({ maintenance, min, recommended });
    await store.dispatch(checkAppVersion());
    expect(store.getState().modal.modals).toEqual(dialogs);
  },
);

interface Says {
  maintenance?: boolean;
  min?: string;
  recommended?: string;
}
const says = async ({ maintenance, min, recommended }: Says) => {
  // Restores the usual answers first, then replaces the one for the heartbeat. The other order
  // would undo the replacement.
  await sandbox.answerAsUsual();
  const body = {
    'maintainance-app': maintenance,
    'min-app-version': min,
    'recommended-app-version': recommended,
  };
  await sandbox.answer('/api/heartbeat', { body });
};

test('maintenance lasts until a heartbeat no longer tells of it; a failed one changes nothing', async () => {
  const store = configureStore();
  const shown = async () => {
    await store.dispatch(checkAppVersion());
    return store.getState().modal.modals;
  };
  await says({ maintenance: true });
  expect(await shown()).toEqual(['maintainance']);
  await sandbox.answerAsUsual();
  // A 503 is not the expected 200, so the check stops before it touches the dialogs and the one
  // for maintenance stays.
  await sandbox.answer('/api/heartbeat', { status: 503, body: {} });
  expect(await shown()).toEqual(['maintainance']);
  await says({});
  expect(await shown()).toEqual([]);
});

// The limit is 48 * 60 = 2880 minutes: at 2879 the dialog is still held back, at 2880 it opens
// again.
test.each([
  [0, []],
  [48 * 60 - 1, []],
  [48 * 60, ['update']],
])('an update put off %i minutes ago', async (minutes, dialogs) => {
  const store = configureStore();
  await says({ recommended: '3.0' });
  const date = new Date(Date.now() - minutes * 60_000).toISOString();
  // `setLastUpdateCheck` stamps the current time, so the test overwrites `date` to move the moment
  // into the past.
  store.dispatch({ ...setLastUpdateCheck(), date });
  await store.dispatch(checkAppVersion());
  expect(store.getState().modal.modals).toEqual(dialogs);
});
