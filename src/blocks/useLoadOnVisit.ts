import { isFailure, type Outcome } from '~/state/core/ask';
import { useAnswer } from './useAnswer';
import { useVisit } from './useVisit';

/** Calls `load` each time the page gets the focus. Returns the state of that request, for `Ready`. */
export function useLoadOnVisit(load: () => Promise<Outcome>) {
  return useAnswer(useVisit(), async () => !isFailure(await load()) || undefined);
}
