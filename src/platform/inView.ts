import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { createContext, use, useCallback } from 'react';

/** Whether the overlays, which belong to no page, may show something. */
export const OverlaysInView = createContext(true);

/**
 * Whether the user is on the page around this component, for rendering and effects. A page that another one covers isn't in
 * view, but one under a dialog is. For components outside of the pages, see `OverlaysInView`.
 */
export function useInView(): boolean {
  const overlays = use(OverlaysInView);
  // A component never moves into a page or out of it, so the order of its hooks stays the same.
  // eslint-disable-next-line react-hooks/rules-of-hooks
  return use(NavigationContext) ? useIsFocused() : overlays;
}

/**
 * The same for callbacks: returns a function that says whether the user is still there when it is called, usually after a
 * request. Always true outside of the pages.
 */
export function useStillInView(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false, [page]);
}
