import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';

/** Opens the user's purchases after a payment, on the tab that has this one. By default it is the one in the checkout. */
export const openMyPurchases =
  (purchase?: OrderGroupRecord): AppThunk =>
  (_, getState) => {
    const { checkout, order } = getState();
    const known = purchase ?? checkout.order;
    // Its status may have changed since `purchase` was loaded.
    const { status } = [order.currentOrderGroup, known].find((one) => one?.id === known?.id) ?? {};
    navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab: status && tabOf(purchaseTabs, status) });
  };
