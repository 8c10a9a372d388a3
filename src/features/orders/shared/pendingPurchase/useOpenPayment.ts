import { useEffect, useState } from 'react';
import { mayBePaid } from '~/base/purchase/paymentState';
import { useInView } from '~/platform/inView';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { selectOpenPayment, waitsUntil } from '~/state/checkout/openPayments';
import { readPurchase } from '~/state/checkout/paymentNow';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserCart } from '~/state/users/cartCreators';

/**
 * Whether a payment of this purchase has no answer yet. `until` is the moment until which the buyer can't pay or cancel
 * it, in milliseconds.
 */
export function useOpenPayment(groupId: number): { isOpen: boolean; until?: number } {
  const open = useAppSelector((state) => selectOpenPayment(state, groupId));
  const end = waitsUntil(open);
  const [, setOver] = useState<number>();
  useEffect(() => {
    if (end === undefined) return;
    const timer = setTimeout(() => setOver(end), end - Date.now());
    return () => clearTimeout(timer);
  }, [end]);
  return { isOpen: !!open, until: end };
}

/** How often the purchase is read, in milliseconds. */
const PAUSE = 5000;

/** The same for what the buyer looks at while she waits: reads the purchase again and again until the answer is there. */
export function useAnswerToPayment(groupId: number): ReturnType<typeof useOpenPayment> {
  const dispatch = useAppDispatch();
  const payment = useOpenPayment(groupId);
  const isWaiting = useInView() && payment.until !== undefined;
  useEffect(() => {
    if (!isWaiting) return;
    const read = async () => {
      const now = await dispatch(readPurchase(groupId));
      if (!now || !mayBePaid(now)) return;
      // The products are no longer in the cart, and the purchase counts for another tab of the list.
      void dispatch(getUserCart());
      void dispatch(callStatsPrivate());
    };
    void read();
    const timer = setInterval(() => void read(), PAUSE);
    return () => clearInterval(timer);
  }, [isWaiting, dispatch, groupId]);
  return payment;
}
