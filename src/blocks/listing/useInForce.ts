import { useRoute } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';

const subscribe = (look: () => void) => navigationRef.addListener('state', look);

/**
 * Whether this listing or the filter screen that it opened is the page in focus. `inForce` is the value of the last
 * render, `isInForce` returns the present one.
 */
export function useInForce(): { inForce: boolean; isInForce: () => boolean } {
  const { key } = useRoute();
  const isInForce = useCallback(() => {
    const here = currentRoute();
    return here?.key === key || (here?.params as { listing?: string } | undefined)?.listing === key;
  }, [key]);
  return { inForce: useSyncExternalStore(subscribe, isInForce), isInForce };
}
