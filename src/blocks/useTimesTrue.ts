import { useState } from 'react';

/** Counts how often `condition` has become true. */
export function useTimesTrue(condition: boolean): number {
  const [wasTrue, setTrue] = useState(condition);
  const [times, setTimes] = useState(condition ? 1 : 0);
  if (condition !== wasTrue) {
    setTrue(condition);
    if (condition) setTimes(times + 1);
  }
  return times;
}
