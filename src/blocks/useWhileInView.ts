import { useCallback } from 'react';
import { useStillInView } from '~/platform/inView';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';

/**
 * For pages that load something and then go on. Waits for the request and resolves to its outcome. But if the request has
 * succeeded after the user has left the page, it resolves to `DROPPED`. That is neither a success nor a failure, so then
 * nothing more happens:
 *
 *     const last = await whileInView(dispatch(estimateShippingCost([productId], code)));
 *     if (estimateShippingCost.done.match(last)) navigation.goBack();
 *     else error.tell(last);
 *
 * A failure stays a failure, because its dialog waits until the user comes back to the page. `useSending` is for what she
 * sends. Pages that do something else if she has left them, or wait for more than one request, use `useStillInView`.
 */
export function useWhileInView() {
  const isStillInView = useStillInView();
  return useCallback(
    async <Last extends Outcome | Asked<unknown>>(request: Promise<Last>): Promise<Last> => {
      const last = await request;
      return isStillInView() || isFailure(last) ? last : (DROPPED as Last);
    },
    [isStillInView],
  );
}
