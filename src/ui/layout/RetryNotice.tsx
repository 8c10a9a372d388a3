import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onNetworkBack } from '~/platform/networkBack';
import { PageNotice } from './PageNotice';

/**
 * Stands where nothing could be loaded, with a way to try again. It tries by itself when the network is back, and when
 * she returns to the app: she may have signed in to a hotel's network meanwhile.
 */
export function RetryNotice({ onRetry }: { onRetry: () => unknown }) {
  const retry = useEffectEvent(() => void onRetry());
  useEffect(() => {
    const stop = onNetworkBack(() => retry());
    const phone = AppState.addEventListener('change', (now) => now === 'active' && retry());
    return () => {
      stop();
      phone.remove();
    };
  }, []);
  return (
    <PageNotice text="Algo salió mal, por favor intenta nuevamente." action="Reintentar" onPress={onRetry} />
  );
}
