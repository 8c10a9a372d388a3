/*
 * Checks on a real store that a dispatched promise is awaited first and that its value, a function
 * or a plain action, is then dispatched.
 */
import { incrementCounter } from './auth/accountFamilies';
import { configureStore, type AppThunk } from './store';

test('the value of a dispatched promise is dispatched, and nothing if it rejects', async () => {
  const store = configureStore();
  const count = () => store.getState().auth.actionsCounter;
  const twice: AppThunk<number> = (dispatch) => {
    dispatch(incrementCounter());
    dispatch(incrementCounter());
    return count();
  };
  expect(await store.dispatch(Promise.resolve(twice))).toBe(2);
  await store.dispatch(Promise.resolve(incrementCounter()));
  await expect(store.dispatch(Promise.reject<typeof twice>(new Error('no id')))).rejects.toThrow('no id');
  // Two increments from `twice` and one from the plain action make 3; the rejected promise added
  // none.
  expect(count()).toBe(3);
});
