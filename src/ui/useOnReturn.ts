import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onNetworkBack } from '~/platform/networkBack';

/**
 * Calls when the network is back, and when the user returns to the app: she may have signed in to a hotel's network
 * meanwhile.
 */
export function useOnReturn(listener: () => unknown): void {
  const call = useEffectEvent(() => void listener());
  useEffect(() => {
    const stop = onNetworkBack(() => call());
    const phone = AppState.addEventListener('change', (now) => now === 'active' && call());
    return () => {
      stop();
      phone.remove();
    };
  }, []);
}
