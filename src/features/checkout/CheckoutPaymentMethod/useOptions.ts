import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAnswer } from '~/blocks/useAnswer';
import { getPaymentMethods, withoutAccountMoney } from '~/state/checkout/paymentCreators';
import { EVENT_ADD_PAYMENT_INFO, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import { getOrderGroup } from '~/state/order/creators';
import type { AppStore } from '~/state/store';
import { leavePayment, startAgain } from '../paying/startAgain';

/**
 * Loads the ways to pay for the purchase in the store. At first only that account money is applied which the
 * purchase already uses. When the page closes, `leavePayment` decides whether the purchase is deleted.
 */
export function useOptions() {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const groupId = useAppSelector(({ checkout }) => checkout.order?.id);
  const options = useAppSelector(({ checkout }) => checkout.paymentMethods);

  const asked = useAnswer(groupId, async (id) => {
    dispatch(withoutAccountMoney());
    return getPaymentMethods.done.match(await dispatch(getPaymentMethods(id))) || undefined;
  });
  useEffect(() => {
    if (groupId !== undefined) void dispatch(getOrderGroup(groupId));
  }, [dispatch, groupId]);

  useEffect(() => {
    const { auth, checkout } = getState();
    sendMarketingEvent(EVENT_ADD_PAYMENT_INFO, { auth, products: checkout.completeProducts });
  }, [getState]);

  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(leavePayment())),
    [navigation, dispatch],
  );

  // If another purchase was begun on a page above, the store no longer has the purchase of this page.
  const lookForOrder = useCallback(() => {
    if (!getState().checkout.order) dispatch(startAgain());
  }, [dispatch, getState]);
  useFocusEffect(lookForOrder);

  return { ...asked, answer: options ?? undefined };
}
