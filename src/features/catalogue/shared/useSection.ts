import { useEffect, useEffectEvent } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { DROPPED, isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

export type SectionState = 'waiting' | 'ready' | 'failed';

/**
 * Loads what a section of the page shows, once, as soon as it is near. The answer is held by the store, which drops it
 * when the product itself is loaded again, as by another page of it: then it is asked for once more.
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
