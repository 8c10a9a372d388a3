import { navigate } from '~/navigation/navigation';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppThunk } from '~/state/store';

/** Opens the user's purchases after a payment, on the tab that has the new purchase. */
export const openMyPurchases = (): AppThunk => (_, getState) => {
  const { order } = getState().checkout;
  const { id, status } = { ...order, ...(order && lastReadPurchase(order.id, getState())) };
  const bought = id && status ? { id, status } : undefined;
  navigate('MyPurchases', { prevPage: 'purchaseConfirmation', bought });
};
