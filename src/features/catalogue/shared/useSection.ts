import { useEffect, useEffectEvent, useState } from 'react';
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
  const [answer, setAnswer] = useState<{ came: boolean }>();
  const isLost = answer?.came && held === undefined;
  const isWanted = isNear && (!answer || isLost);
  const load = useEffectEvent(() => dispatch(request()));
  useEffect(() => {
    if (isWanted) void load().then((last) => setAnswer({ came: last !== DROPPED && !isFailure(last) }));
    // Also after an answer that was lost at once.
  }, [isWanted, answer]);

  if (!answer || isLost) return 'waiting';
  return held === undefined ? 'failed' : 'ready';
}
