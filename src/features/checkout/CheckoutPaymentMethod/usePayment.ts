import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useStore } from 'react-redux';
import type { WayToPay } from '~/base/records/checkout';
import { paymentTypeToMethodKey } from '~/base/waysToPay';
import { openNew } from '~/navigation/navigation';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { FB_EVENT_SELECT_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';
import { useConfirmation } from '../paying/useConfirmation';

/** What the buttons of the page do. */
export function usePayment(groupId: number) {
  const { getState } = useStore() as AppStore;
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const { fromBuyNow = false } = useParams<'CheckoutPaymentMethod'>();
  const replaceWith = useReplace();
  /**
   * Goes back to the list of purchases, if the buyer has come from there. Otherwise the list replaces this page: further
   * below she may have begun to pay another purchase.
   */
  const openPurchases = () => {
    const below = navigation.getState().routes.slice(-3, -1);
    if (below.some(({ name }) => name === 'MyPurchases')) navigation.popTo('MyPurchases');
    else replaceWith('MyPurchases');
  };
  const wasMadeEarlier = useAppSelector(({ checkout }) => !checkout.purchases[groupId]?.chosen);
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: '¿Cómo querés pagar?',
    back: wasMadeEarlier ? openPurchases : undefined,
  });

  const tellChoice = (paymentMethod: string) => {
    const { auth, checkout } = getState();
    const products = checkout.purchases[groupId]?.chosen?.products ?? [];
    sendMarketingEvent(FB_EVENT_SELECT_PAYMENT, { paymentMethod, userId: auth.user, fromBuyNow, products });
  };
  const pay = (way: WayToPay) => {
    const key = paymentTypeToMethodKey(way);
    tellChoice(key);
    // These two ways have their own pages, where the buyer chooses a card or a cash network.
    if (way === 'Card') return openNew('CheckoutPaymentMethodCreditCard', { groupId });
    if (way === 'Mercadopago') return openNew('CheckoutPaymentMethodCash', { groupId });
    return confirm({ paymentInType: way }, key);
  };
  const payWithAccountMoney = () => {
    const key = 'account_money';
    tellChoice(key);
    return confirm({}, key);
  };
  return { pay, payWithAccountMoney, isPaying, dialog };
}
