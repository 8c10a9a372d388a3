import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';

/**
 * Returns a function that tells whether the user is on the page now. For pages that do something else if she has left
 * them, or that wait for more than one request; all others use `useWhileHere`.
 */
export function useIsHere(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false, [page]);
}

/**
 * For pages that load something and then go on. Waits for the request and resolves to its outcome. But if the request has
 * succeeded after the user has left the page, it resolves to `DROPPED`. That is neither a success nor a failure, so then
 * nothing more happens:
 *
 *     const last = await whileHere(dispatch(estimateShippingCost([productId], code)));
 *     if (estimateShippingCost.done.match(last)) navigation.goBack();
 *     else error.tell(last);
 *
 * A failure stays a failure, because its dialog waits until the user comes back to the page. `useSending` is for what she
 * sends.
 */
export function useWhileHere() {
  const isHere = useIsHere();
  return useCallback(
    async <Last extends Outcome | Asked<unknown>>(request: Promise<Last>): Promise<Last> => {
      const last = await request;
      return isHere() || isFailure(last) ? last : (DROPPED as Last);
    },
    [isHere],
  );
}
