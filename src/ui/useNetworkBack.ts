import { useEffect, useEffectEvent } from 'react';
import { onNetworkBack } from '~/platform/networkBack';

/** Calls when the network was gone and is back. */
export function useNetworkBack(listener: () => unknown): void {
  const call = useEffectEvent(() => void listener());
  useEffect(() => onNetworkBack(() => call()), []);
}
