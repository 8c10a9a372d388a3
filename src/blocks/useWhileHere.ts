import { useCallback } from 'react';
import { useIsHere } from '~/platform/inView';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { showToast } from '~/state/settings/slice';

/**
 * For every page that goes on after a request. Waits for the request and resolves to its outcome. But if the request
 * has succeeded after the user has left the page, it resolves to `DROPPED`. That is neither a success nor a failure, so
 * then nothing more happens:
 *
 *     const last = await whileHere(dispatch(sendReview(orderId, review)));
 *     if (sendReview.done.match(last)) navigate('PurchaseDetail', { orderId });
 *     else error.tell(last);
 *
 * A failure stays a failure, because its dialog waits until the user comes back to the page. If she should know of the
 * success wherever she is, for example that her order is cancelled, pass a short text as `news`.
 */
export function useWhileHere() {
  const isHere = useIsHere();
  const dispatch = useAppDispatch();
  return useCallback(
    async <Last extends Outcome | Asked<unknown>>(request: Promise<Last>, news?: string): Promise<Last> => {
      const last = await request;
      if (isHere() || isFailure(last)) return last;
      if (news && last !== DROPPED) {
        dispatch(showToast({ message: news, type: 'warning', duration: 8000, extra: { type: 'close' } }));
      }
      return DROPPED as Last;
    },
    [isHere, dispatch],
  );
}
