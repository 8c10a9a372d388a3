import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isFailure, type Outcome } from '~/state/core/ask';

/** Loads what a page shows, each time it comes into view. `failed` tells of the last time. */
export function useVisits(load: () => Promise<Outcome>) {
  const [failed, setFailed] = useState(false);
  const isFocused = useIsFocused();
  const visit = useEffectEvent(() => void load().then((last) => setFailed(isFailure(last))));
  useEffect(() => {
    if (isFocused) visit();
  }, [isFocused]);
  const retry = async () => {
    setFailed(false);
    setFailed(isFailure(await load()));
  };
  return { failed, retry };
}
