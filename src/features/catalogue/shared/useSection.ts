import { useEffect, useEffectEvent } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { DROPPED, isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

export type SectionState = 'waiting' | 'ready' | 'failed';

/**
 * Loads the data of a section once, as soon as `isNear` is true. The store keeps the data (`held`) in the product, and
 * drops it when the product is loaded again, for example by another page. Then this loads the data again too.
 */
export function useSection(isNear: boolean, held: unknown, request: () => Request): SectionState {
  const dispatch = useAppDispatch();
  const {
    answer: came,
    failed,
    retry,
  } = useAnswer(isNear || undefined, async () => {
    const last = await dispatch(request());
    return (last !== DROPPED && !isFailure(last)) || undefined;
  });
  const isLost = came && held === undefined;
  const askAgain = useEffectEvent(retry);
  useEffect(() => {
    if (isLost) askAgain();
  }, [isLost]);

  if (isLost || !(came || failed)) return 'waiting';
  return held === undefined ? 'failed' : 'ready';
}
