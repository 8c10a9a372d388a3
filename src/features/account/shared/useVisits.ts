import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { isFailure, type Outcome } from '~/state/core/ask';

/** Calls `load` each time the page gets the focus. Returns the state of that request, for `Ready`. */
export function useVisits(load: () => Promise<Outcome>) {
  const [visit, begin] = useState<object>();
  useFocusEffect(useCallback(() => begin({}), []));
  return useAnswer(visit, async () => !isFailure(await load()) || undefined);
}
