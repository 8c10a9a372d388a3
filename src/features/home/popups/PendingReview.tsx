/*
 * Shows the review dialog for the purchase that the member's stats name as pending. The id comes
 * from the store, `usePurchase` loads the order for it, and the dialog is due once the two match.
 * When `ratedId` equals the pending id, the selector returns undefined and the dialog is no longer
 * due.
 */
import { useEffect, useState } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { closePendingReviewPopUp } from '~/state/auth/accountFamilies';
import { lists } from '~/state/core/body';
import { ask } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useModalWhile } from '~/state/modal/useModalWhile';
import { orderService } from '~/state/order/service';
import { PendingReviewModal } from './PendingReviewModal';

/** Loads a purchase. If that fails, it tries again the next time that the home page is open. */
function usePurchase(orderId: number | undefined, atHome: boolean): OrderRecord | undefined {
  const [order, setOrder] = useState<OrderRecord>();
  // Compares the ids, because the order of an earlier id stays in the state until the new one
  // arrives.
  const isMissing = orderId !== undefined && order?.id !== orderId;
  useEffect(() => {
    // `atHome` is a dependency, so coming back to the home page runs the effect again while the
    // order is missing. A failure without a body sets nothing and leaves it missing.
    if (!isMissing || !atHome) return;
    void ask(
      () => orderService.getOrderById(orderId),
      (body) => lists(body, 'sellers', 'products'),
    ).then(({ body }) => body && setOrder(body));
  }, [orderId, isMissing, atHome]);
  return order;
}

/** Asks for the review of a finished purchase, as soon as the purchase is loaded. */
export function PendingReview({ atHome }: { atHome: boolean }) {
  const dispatch = useAppDispatch();
  const orderId = useAppSelector(({ auth: { statsPrivate, ratedId } }) => {
    const id = statsPrivate?.pending_review?.id;
    return id === ratedId ? undefined : id;
  });
  const order = usePurchase(orderId, atHome);
  const isDue = orderId !== undefined && order?.id === orderId;
  const visible = useModalWhile('pendingReviewModal', isDue && atHome);
  // Has to stay below the hooks, which must run at each render. A dialog that is no longer due
  // stays mounted with `visible` false.
  if (!order) return null;
  return (
    <PendingReviewModal
      key={order.id}
      order={order}
      visible={visible}
      onClose={() => void dispatch(closePendingReviewPopUp({ orderId: order.id }))}
    />
  );
}
