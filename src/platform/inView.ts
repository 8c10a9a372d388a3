import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** Whether the overlays, which belong to no page, may show something. */
export const OverlaysInView = createContext(true);

/** Whether the page around this component has the focus. For components outside of the pages, see `OverlaysInView`. */
export function useInView(): boolean {
  const page = use(NavigationContext);
  const isFree = use(OverlaysInView);
  const watch = useCallback(
    (changed: () => void) => {
      const stops = [page?.addListener('focus', changed), page?.addListener('blur', changed)];
      return () => stops.forEach((stop) => stop?.());
    },
    [page],
  );
  return useSyncExternalStore(watch, () => page?.isFocused() ?? isFree);
}
