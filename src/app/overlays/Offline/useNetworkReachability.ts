import { useEffect, useState } from 'react';
import { network } from '~/platform/network';
import type { NetworkReport } from '~/platform/network.types';

/** Shorter interruptions of the network are ignored; in milliseconds. */
const GAP = 3000;

/**
 * Calls back with whether the network is there, or with undefined while an interruption is still short. Returns
 * the function that unsubscribes.
 */
function watchReachability(tell: (reachable?: boolean) => void): () => void {
  let gap: ReturnType<typeof setTimeout> | undefined;
  let asking = true;
  const close = () => {
    clearTimeout(gap);
    gap = undefined;
  };
  const hear = ({ isConnected, isInternetReachable }: NetworkReport) => {
    // The system doesn't know yet whether the internet can be reached.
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
  /** True until the first report about the network. */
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
