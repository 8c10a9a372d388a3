import { useState } from 'react';

/**
 * Whether one of the page's own requests runs: each goes through `run`, as in `run(dispatch(...))`. Don't use
 * `auth.loading` of the store for that: it is also true during a request of the page below, for up to a minute.
 */
export function useRunning() {
  const [count, setCount] = useState(0);
  const run = <Last>(request: Promise<Last>): Promise<Last> => {
    setCount((now) => now + 1);
    return request.finally(() => setCount((now) => now - 1));
  };
  return { isRunning: count > 0, run };
}
