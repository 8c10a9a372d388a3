import { useState } from 'react';
import { useStore } from 'react-redux';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { newPrices, newPriceText } from '~/base/purchase/newPrices';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { openNew } from '~/navigation/navigation';
import { useStillInView } from '~/platform/inView';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { FB_EVENT_CLICK_BUY_NOW, sendMarketingEvent } from '~/state/core/marketing';
import { sendProductEventAnalytics } from '~/state/product/creators';
import { productToBuy } from '~/state/product/productToBuy';
import type { AppStore } from '~/state/store';
import { checkUserBlocked, getMultiCarriers } from '~/state/users/cartCreators';
import { record } from '~/state/core/body';
import { ask, DROPPED, isFailure } from '~/state/core/ask';
import { userService } from '~/state/users/service';

/**
 * Begins the purchase of one product without the cart. First loads the product again, to check its status, and whether
 * it still costs what the page has shown since `at`.
 */
export function useBuyNow(product: ProductRecord, at: number) {
  const { dispatch, getState } = useStore() as AppStore;
  const isStillInView = useStillInView();
  const error = useErrorDialog();
  const [busy, setBusy] = useState(false);

  /** Checks that the seller's closet still exists, and that she hasn't blocked this buyer. */
  const checkSeller = async (seller: number) => {
    const closet = await ask(() => userService.getUserInfo(seller), record);
    return closet.body ? dispatch(checkUserBlocked(seller)) : closet;
  };
  const begin = async (found: ProductRecord) => {
    // If the carriers can't be loaded, the purchase goes on all the same.
    await dispatch(getMultiCarriers([found.user.id]));
    if (!isStillInView()) return;
    const userId = getState().auth.user;
    const choiceId = dispatch(saveCheckoutInfo(purchaseOf([found])));
    openNew('ShippingSelection', { choiceId, userFromSinglePurchase: userId });
    sendMarketingEvent(FB_EVENT_CLICK_BUY_NOW, { userId });
    void sendProductEventAnalytics(product.id, 'BUY_NOW');
  };
  const buy = async () => {
    const seller = product.user.id;
    setBusy(true);
    const [answer, now] = await Promise.all([checkSeller(seller), dispatch(productToBuy(product))]);
    const [changed] = newPrices({ products: [product], at }, [now.product]);
    if (isFailure(answer)) error.tell(answer);
    else if (answer !== DROPPED && isStillInView()) {
      if (now.isGone) error.show({ message: 'Este producto ya no está a la venta.' });
      else if (changed) error.show({ title: 'Cambió el precio', message: newPriceText(changed) });
      else await begin(now.product);
    }
    setBusy(false);
  };
  return { buy, busy, errorDialog: error.dialog };
}
