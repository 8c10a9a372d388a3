import { useEffect, useState } from 'react';

type Parts = typeof import('./parts');
let parts: Parts | undefined;

/** The pieces that follow the fingers; nothing while they are on their way, or without a network to fetch them. */
export function useGestures(): Parts | undefined {
  const [loaded, setLoaded] = useState(parts);
  useEffect(() => {
    if (parts) return;
    import('./parts').then(
      (arrived) => {
        parts = arrived;
        setLoaded(arrived);
      },
      // Whoever comes next asks again.
      () => undefined,
    );
  }, []);
  return loaded;
}
