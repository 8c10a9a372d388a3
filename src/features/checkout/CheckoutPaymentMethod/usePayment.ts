import { useStore } from 'react-redux';
import type { WayToPay } from '~/base/records/checkout';
import { paymentTypeToMethodKey } from '~/base/waysToPay';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { FB_EVENT_SELECT_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';
import { isEarlier, leavePayment } from '../paying/startAgain';
import { useConfirmation } from '../paying/useConfirmation';

/** What the buttons of the page do. */
export function usePayment() {
  const { dispatch, getState } = useStore() as AppStore;
  const { fromBuyNow = false } = useParams<'CheckoutPaymentMethod'>();
  const wasMadeEarlier = useAppSelector(({ checkout }) => isEarlier(checkout));
  const backToPurchases = () => {
    dispatch(leavePayment());
    navigate('MyPurchases');
  };
  const { confirm, isPaying, dialog } = useConfirmation({
    title: '¿Cómo querés pagar?',
    back: wasMadeEarlier ? backToPurchases : undefined,
  });

  const tellChoice = (paymentMethod: string) => {
    const { auth, checkout } = getState();
    const { completeProducts: products } = checkout;
    sendMarketingEvent(FB_EVENT_SELECT_PAYMENT, { paymentMethod, userId: auth.user, fromBuyNow, products });
  };
  const pay = (way: WayToPay) => {
    const key = paymentTypeToMethodKey(way);
    tellChoice(key);
    // These two ways have their own pages, where the buyer chooses a card or a cash network.
    if (way === 'Card') return openNew('CheckoutPaymentMethodCreditCard');
    if (way === 'Mercadopago') return openNew('CheckoutPaymentMethodCash');
    return confirm({ paymentInType: way }, key);
  };
  const payWithAccountMoney = () => {
    const key = 'account_money';
    tellChoice(key);
    const { useCredit, useRefunds } = getState().checkout.paymentMethodSelected;
    return confirm({ useCredit, useRefunds }, key);
  };
  return { pay, payWithAccountMoney, isPaying, dialog };
}
