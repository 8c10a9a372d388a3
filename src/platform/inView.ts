import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the page that this belongs to is the open one. What lies over all pages belongs to none, and always is. */
export function useInView(): boolean {
  const page = use(NavigationContext);
  const watch = useCallback(
    (changed: () => void) => {
      const stops = [page?.addListener('focus', changed), page?.addListener('blur', changed)];
      return () => stops.forEach((stop) => stop?.());
    },
    [page],
  );
  return useSyncExternalStore(watch, () => page?.isFocused() ?? true);
}
