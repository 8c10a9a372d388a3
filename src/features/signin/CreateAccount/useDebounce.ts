import { useEffect, useEffectEvent, useState } from 'react';

/** Calls `call` with the last value given to `start`, once `start` hasn't been called for `wait` milliseconds. */
export function useDebounce<T>(call: (value: T) => void, wait: number) {
  const [last, setLast] = useState<{ value: T }>();
  const callNow = useEffectEvent(call);
  useEffect(() => {
    if (!last) return;
    const timer = setTimeout(() => callNow(last.value), wait);
    return () => clearTimeout(timer);
  }, [last, wait]);
  return { start: (value: T) => setLast({ value }), cancel: () => setLast(undefined) };
}
