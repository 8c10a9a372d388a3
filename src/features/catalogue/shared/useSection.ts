import { useAnswer } from '~/blocks/useAnswer';
import { DROPPED, isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

export type SectionState = 'waiting' | 'ready' | 'failed';

/** Loads the data of a section once, as soon as `isNear` is true. The store keeps the data (`held`) in the product. */
export function useSection(isNear: boolean, held: unknown, request: () => Request): SectionState {
  const dispatch = useAppDispatch();
  const { answer: came, failed } = useAnswer(isNear || undefined, async () => {
    const last = await dispatch(request());
    return (last !== DROPPED && !isFailure(last)) || undefined;
  });
  if (!(came || failed)) return 'waiting';
  return held === undefined ? 'failed' : 'ready';
}
