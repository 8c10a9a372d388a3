import { withSandbox } from '~/testing/sandbox';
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
  const older = async () => {
    const path = '/users/*/stats/private';
    const { auth } = store.getState();
    await sandbox.answerOnce(path, { delay: 500, body: auth.statsPrivate ?? {} });
    return store.dispatch(callStatsPrivate());
  };

  await store.dispatch(callStatsPrivate());
  let late = older();
  await store.dispatch(setPromotion({ ...form, type: 'THIRTY_PERCENT' }));
  await late;
  expect(held()).toMatchObject({ type: 'THIRTY_PERCENT' });

  late = older();
  await store.dispatch(removePromotion(held()!.id));
  await late;
  expect(held()).toBeNull();
});
