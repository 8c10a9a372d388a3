import { withSandbox } from '~/testing/sandbox';
import { configureStore } from '../store';
import { getOrderById } from './creators';

const sandbox = withSandbox();

test('an order stays in view when the next one cannot be loaded, and the user is told', async () => {
  const { dispatch, getState } = configureStore();
  const order = { id: 12345678, sellers: [], products: [] };
  await sandbox.control('POST', '/rules', { path: '/orders/12345678', body: order });
  await dispatch(getOrderById(12345678));
  expect(getState()).toMatchObject({
    order: { currentOrder: order, loading: false },
    auth: { withError: false },
  });
  await dispatch(getOrderById(87654321));
  expect(getState()).toMatchObject({
    order: { currentOrder: order, loading: false },
    auth: { withError: true },
  });
});
