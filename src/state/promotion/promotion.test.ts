/*
 * Runs the two creators against the sandbox while an older response with the stats is still on its
 * way. Both halves go alike: hold the stats, ask for them, change the promotion, let the late
 * response in and check that the change has survived it.
 */
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { callStatsPrivate } from '../auth/accountCreators';
import { configureStore } from '../store';
import { removePromotion, setPromotion } from './creators';

const sandbox = withSandbox();

test('a promotion can be started and ended, and a late response with older stats does not undo that', async () => {
  const store = configureStore();
  await signIn(store, sandbox, 'buyer');
  const held = () => store.getState().auth.statsPrivate?.promotion;
  const [dateStart, dateEnd] = [0, 1].map((days) => new Date(Date.now() + days * 86_400_000).toISOString());
  const form = { dateStart: dateStart!, dateEnd: dateEnd!, user: store.getState().auth.user! };
  /** The next response with the stats has the present ones, and is late. */
  const holdStats = () => {
    // Read before the promotion changes, so that the late response contradicts the change.
    const { auth } = store.getState();
    return sandbox.answerOnce('/users/*/stats/private', { delay: HELD, body: auth.statsPrivate ?? {} });
  };

  await store.dispatch(callStatsPrivate());
  await holdStats();
  // Not awaited here, because the response only comes with `sendLate`.
  let late = store.dispatch(callStatsPrivate());
  await store.dispatch(setPromotion({ ...form, type: 'THIRTY_PERCENT' }));
  await sandbox.sendLate();
  await late;
  expect(held()).toMatchObject({ type: 'THIRTY_PERCENT' });

  await holdStats();
  late = store.dispatch(callStatsPrivate());
  await store.dispatch(removePromotion(held()!.id));
  await sandbox.sendLate();
  await late;
  expect(held()).toBeNull();
});
