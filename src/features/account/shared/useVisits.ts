import { useAnswer } from '~/blocks/useAnswer';
import { useVisit } from '~/blocks/useVisit';
import { isFailure, type Outcome } from '~/state/core/ask';

/** Calls `load` each time the page gets the focus. Returns the state of that request, for `Ready`. */
export function useVisits(load: () => Promise<Outcome>) {
  return useAnswer(useVisit(), async () => !isFailure(await load()) || undefined);
}
