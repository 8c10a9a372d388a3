import { useEffect, useState } from 'react';

type Parts = typeof import('./parts');
let parts: Parts | undefined;

/**
 * Loads the components of `parts.ts`. Undefined until they are loaded, and
 * when that fails because there is no network.
 */
export function useGestures(): Parts | undefined {
  const [loaded, setLoaded] = useState(parts);
  useEffect(() => {
    if (parts) return;
    import('./parts').then(
      (arrived) => {
        parts = arrived;
        setLoaded(arrived);
      },
      // There is no network. The next component that uses this hook tries again.
      () => undefined,
    );
  }, []);
  return loaded;
}
