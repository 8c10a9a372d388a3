import { useEffect, useEffectEvent, useRef } from 'react';
import { currentRoute, navigate, navigationRef } from '~/navigation/navigation';
import { keepAtHand } from '~/platform/atHand';
import { useAppDispatch } from '~/state/hooks';
import { showToast } from '~/state/settings/slice';
import { pictures } from '~/ui/pictures';
import { useNetworkReachability } from './useNetworkReachability';

/**
 * When the network is gone, shows a toast, and opens the offline page when the user goes to another page. Each
 * happens once for each outage.
 */
export function useCheckOffline(): void {
  const dispatch = useAppDispatch();
  const { isInternetReachable, isLoading } = useNetworkReachability();
  const isOffline = !isLoading && !isInternetReachable;
  const offlineShown = useRef(false);

  useEffect(() => {
    if (!isOffline || currentRoute()?.name === 'Offline') return;
    dispatch(
      showToast({
        message: 'UPS! Parece que no hay internet',
        type: 'error',
        duration: 3000,
        position: 'bottom',
      }),
    );
  }, [isOffline, dispatch]);

  useEffect(() => keepAtHand(pictures['big-broke-heart']), []);

  const moved = useEffectEvent(() => {
    const opens = isOffline && !offlineShown.current;
    offlineShown.current = isOffline;
    if (opens) navigate('Offline');
  });
  useEffect(() => navigationRef.addListener('state', () => moved()), []);
}
