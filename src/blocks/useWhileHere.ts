import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { showNews } from '~/state/settings/slice';

/**
 * Returns a function that tells whether the user is on the page now. For pages that do something else if she has left
 * them, or that wait for more than one request; all others use `useWhileHere`.
 */
export function useIsHere(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false, [page]);
}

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
      if (news && last !== DROPPED) dispatch(showNews(news));
      return DROPPED as Last;
    },
    [isHere, dispatch],
  );
}
