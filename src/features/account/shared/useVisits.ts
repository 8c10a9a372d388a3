import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { isFailure, type Outcome } from '~/state/core/ask';

/** Loads what a page shows, each time it comes into view. */
export function useVisits(load: () => Promise<Outcome>) {
  const [visit, begin] = useState<object>();
  useFocusEffect(useCallback(() => begin({}), []));
  return useAnswer(visit, async () => !isFailure(await load()) || undefined);
}
