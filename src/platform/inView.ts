import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/**
 * Whether the page around this component has the focus. Always true for components outside of the pages, such
 * as overlays.
 */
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
