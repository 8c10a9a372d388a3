import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppThunk } from '~/state/store';

/** Opens the user's purchases after a payment, on the tab that has this one. */
export const openMyPurchases =
  (purchase: Pick<OrderGroupRecord, 'id' | 'status'> | undefined): AppThunk =>
  (_, getState) => {
    // Its status may have changed since `purchase` was loaded.
    const { status } = (purchase && lastReadPurchase(purchase.id, getState())) ?? purchase ?? {};
    navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab: status && tabOf(purchaseTabs, status) });
  };
