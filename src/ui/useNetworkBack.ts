import { useEffect, useEffectEvent } from 'react';
import { onNetworkBack } from '~/platform/networkBack';

/** Calls `listener` when the network is back after it was gone. */
export function useNetworkBack(listener: () => unknown): void {
  const call = useEffectEvent(() => void listener());
  useEffect(() => onNetworkBack(() => call()), []);
}
