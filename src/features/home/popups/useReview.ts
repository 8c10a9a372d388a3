import { useEffect, useState } from 'react';
import { sendPendingReview } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getOrderById } from '~/state/order/creators';

/** Loads the order when it is to be seen, not before: a page under the pop-up may be showing another one. */
export function useReview(orderId: number, visible: boolean, onSent: () => void) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ order }) => order.currentOrder);
  const [answered, setAnswered] = useState(false);
  const [sending, setSending] = useState(false);
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (visible) void dispatch(getOrderById(orderId)).then(() => setAnswered(true));
  }, [dispatch, orderId, visible]);

  const send = async (review: string, stars: number) => {
    setSending(true);
    const last = await dispatch(sendPendingReview(orderId, { review, stars }));
    setSending(false);
    if (sendPendingReview.done.match(last)) onSent();
    else setFailed(true);
  };
  return {
    /** Without an answer the purchase can be rated all the same. */
    loading: !answered,
    order: current.id === orderId ? current : {},
    send,
    sending,
    failed,
    forgetFailure: () => setFailed(false),
  };
}
