import { useAnswer } from '~/blocks/useAnswer';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

/** Loads the content of a row each time `wanted` becomes true, also after a failure. */
export function useRow(wanted: boolean, request: () => Request) {
  const dispatch = useAppDispatch();
  const times = useTimesTrue(wanted);
  return useAnswer(
    wanted ? times : undefined,
    async () => !isFailure(await dispatch(request())) || undefined,
  );
}
