import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { freshKey, navigate } from '~/navigation/navigation';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { FB_EVENT_CLICK_BUY_NOW, sendMarketingEvent } from '~/state/core/marketing';
import { sendProductEventAnalytics } from '~/state/product/creators';
import type { AppStore } from '~/state/store';
import { checkUserBlocked, getMultiCarriers } from '~/state/users/cartCreators';
import { record } from '~/state/core/body';
import { ask, DROPPED, isFailure } from '~/state/core/ask';
import { userService } from '~/state/users/service';

/** Begins the purchase of one product, past the cart. */
export function useBuyNow(product: ProductRecord) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const error = useErrorDialog();
  const [busy, setBusy] = useState(false);

  /** Asks whether the seller still has her closet and lets this buyer in. */
  const knock = async (seller: number) => {
    const closet = await ask(() => userService.getUserInfo(seller), record);
    return closet.body ? dispatch(checkUserBlocked(seller)) : closet;
  };
  const begin = () => {
    const userId = getState().auth.user;
    dispatch(saveCheckoutInfo(purchaseOf([product])));
    navigate('ShippingSelection', { userFromSinglePurchase: userId, key: freshKey() });
    sendMarketingEvent(FB_EVENT_CLICK_BUY_NOW, { userId });
    void dispatch(sendProductEventAnalytics(product.id, 'BUY_NOW'));
  };
  const buy = async () => {
    const seller = product.user.id;
    setBusy(true);
    const answer = await knock(seller);
    if (isFailure(answer)) error.show();
    else if (answer !== DROPPED) {
      // Without them the purchase goes on all the same.
      await dispatch(getMultiCarriers([seller]));
      if (navigation.isFocused()) begin();
    }
    setBusy(false);
  };
  return { buy, busy, errorDialog: error.dialog };
}
