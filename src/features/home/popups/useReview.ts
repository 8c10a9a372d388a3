/*
 * Sends a review through the store and reports the outcome by a callback or an error dialog.
 */
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { sendPendingReview } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import type { NewReview } from '~/state/order/service';

/** Sends the user's review of a purchase. */
export function useReview(orderId: number, onSent: () => void) {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState(false);
  const error = useErrorDialog();
  const send = async (review: NewReview) => {
    setSending(true);
    // The resulting action decides what follows: `done` runs `onSent`, and any other goes to the
    // error dialog. The flag is lowered before either.
    const last = await dispatch(sendPendingReview(orderId, review));
    setSending(false);
    if (sendPendingReview.done.match(last)) onSent();
    else error.tell(last);
  };
  return { send, sending, errorDialog: error.dialog };
}
