import { useEffect, useState } from 'react';
import { network } from '~/platform/network';
import type { NetworkReport } from '~/platform/network.types';

/** How long the network may be gone before it counts. */
const GAP = 3000;

/** Tells whether the network is there; nothing while a gap may still close. Answers how to stop. */
function watchReachability(tell: (reachable?: boolean) => void): () => void {
  let gap: ReturnType<typeof setTimeout> | undefined;
  let asking = true;
  const close = () => {
    clearTimeout(gap);
    gap = undefined;
  };
  const hear = ({ isConnected, isInternetReachable }: NetworkReport) => {
    // The system hasn't made up its mind.
    if (isInternetReachable === undefined) return;
    const reachable = isConnected || isInternetReachable;
    if (reachable) close();
    else gap ??= setTimeout(() => tell(false), GAP);
    tell(reachable || undefined);
  };
  const stop = network.onReport((report) => {
    asking = false;
    hear(report);
  });
  const answered = (report: NetworkReport) => (asking ? hear(report) : undefined);
  network.ask().then(answered, () => undefined);
  return () => {
    asking = false;
    stop();
    close();
  };
}

export function useNetworkReachability() {
  const [isInternetReachable, setReachable] = useState(false);
  /** Nothing is known yet. */
  const [isLoading, setLoading] = useState(true);
  useEffect(
    () =>
      watchReachability((reachable) => {
        if (reachable !== undefined) setReachable(reachable);
        setLoading(false);
      }),
    [],
  );
  return { isInternetReachable, isLoading };
}
