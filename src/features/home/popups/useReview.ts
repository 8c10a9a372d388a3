import { useState } from 'react';
import { sendPendingReview } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';

/** Sends what the user says of a purchase. */
export function useReview(orderId: number, onSent: () => void) {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState(false);
  const [failed, setFailed] = useState(false);
  const send = async (review: string, stars: number) => {
    setSending(true);
    const last = await dispatch(sendPendingReview(orderId, { review, stars }));
    setSending(false);
    if (sendPendingReview.done.match(last)) onSent();
    else setFailed(true);
  };
  return { send, sending, failed, forgetFailure: () => setFailed(false) };
}
