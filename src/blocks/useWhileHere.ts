import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { DROPPED, type Asked, type Outcome } from '~/state/core/ask';

/**
 * Returns a function that tells whether the user is on the page now. For pages that tell her the result in another way if
 * she has left them; all others use `useWhileHere`.
 */
export function useIsHere(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false, [page]);
}

/**
 * For every page that goes on after a request. Waits for the request and resolves to its outcome, or to `DROPPED` if the
 * user has left the page meanwhile. `DROPPED` is neither a success nor a failure, so then nothing more happens:
 *
 *     const last = await whileHere(dispatch(sendReview(orderId, review)));
 *     if (sendReview.done.match(last)) navigate('PurchaseDetail', { orderId });
 *     else error.tell(last);
 */
export function useWhileHere() {
  const isHere = useIsHere();
  return useCallback(
    async <Last extends Outcome | Asked<unknown>>(request: Promise<Last>): Promise<Last> => {
      const last = await request;
      return isHere() ? last : (DROPPED as Last);
    },
    [isHere],
  );
}
