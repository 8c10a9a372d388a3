import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAnswer } from '~/blocks/useAnswer';
import { getPaymentMethods, withoutAccountMoney } from '~/state/checkout/paymentCreators';
import { EVENT_ADD_PAYMENT_INFO, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import { getOrderGroup } from '~/state/order/creators';
import type { AppStore } from '~/state/store';
import { leavePayment } from '../paying/startAgain';

/**
 * Loads the ways to pay for a purchase. At first only that account money is applied which the purchase already uses.
 * When the page closes, `leavePayment` decides whether the purchase is deleted.
 */
export function useOptions(groupId: number) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const options = useAppSelector(({ checkout }) => checkout.purchases[groupId]?.paymentMethods);

  const asked = useAnswer(groupId, async (id) => {
    dispatch(withoutAccountMoney(id));
    return getPaymentMethods.done.match(await dispatch(getPaymentMethods(id))) || undefined;
  });

  useEffect(() => void dispatch(getOrderGroup(groupId)), [dispatch, groupId]);

  useEffect(() => {
    const { auth, checkout } = getState();
    const products = checkout.purchases[groupId]?.chosen?.products ?? [];
    sendMarketingEvent(EVENT_ADD_PAYMENT_INFO, { auth, products });
  }, [getState, groupId]);

  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(leavePayment(groupId))),
    [navigation, dispatch, groupId],
  );

  return { ...asked, answer: options ?? undefined };
}
