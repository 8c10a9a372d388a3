import { useRoute } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';

const subscribe = (look: () => void) => navigationRef.addListener('state', look);

/**
 * Whether this listing or the filter screen that it opened is the page in focus. `isInFocus` is the value of the last
 * render, `checkFocus` returns the present one.
 */
export function useListingFocus(): { isInFocus: boolean; checkFocus: () => boolean } {
  const { key } = useRoute();
  const checkFocus = useCallback(() => {
    const here = currentRoute();
    return here?.key === key || (here?.params as { listing?: string } | undefined)?.listing === key;
  }, [key]);
  return { isInFocus: useSyncExternalStore(subscribe, checkFocus), checkFocus };
}
