import { useEffect, useEffectEvent, useState } from 'react';

/** Asks as soon as the page stands, and again with `load`. */
export function useLoading(ask: () => Promise<unknown>) {
  const [loading, setLoading] = useState(true);
  const first = useEffectEvent(ask);
  useEffect(() => {
    void first().then(() => setLoading(false));
  }, []);
  const load = async () => {
    setLoading(true);
    await ask();
    setLoading(false);
  };
  return { loading, load };
}
