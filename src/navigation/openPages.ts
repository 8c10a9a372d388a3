import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

export type AnyState = NavigationState | PartialState<NavigationState>;
type AnyRoute = AnyState['routes'][number];

const root = (): AnyState | undefined => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/**
 * All mounted navigators: first those around the visible page, from the innermost to the outermost,
 * then the covered ones in the same order.
 */
export function navigators(from: AnyState | undefined = root()): AnyState[] {
  const inView: AnyState[] = [];
  const others: AnyRoute[] = [];
  for (let state = from; state;) {
    const { routes, index = routes.length - 1 }: AnyState = state;
    inView.unshift(state);
    others.push(...routes.filter((_, i) => i !== index).reverse());
    state = routes[index]?.state;
  }
  return [...inView, ...others.flatMap(({ state }) => (state ? navigators(state) : []))];
}

/** Whether a route holds a page, or is that page itself. */
export const holds = ({ state, ...route }: AnyRoute, isPage: (page: Partial<AnyRoute>) => boolean): boolean =>
  isPage(route) || (state?.routes.some((inner) => holds(inner, isPage)) ?? false);

export interface PageRoute {
  key: string;
  name: string;
  params?: object;
}

/** The page in focus. */
export const currentRoute = (): PageRoute | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** Whether a page of that name is open, even if other pages cover it. */
export const isPageOpen = (name: string): boolean =>
  root()?.routes.some((route) => holds(route, (page) => page.name === name)) ?? false;

/** The stack whose pages cover the tabs. */
export const mainStack = (): AnyState | undefined =>
  navigators().find(({ routeNames }) => routeNames?.includes('Root'));

/** Whether a page covers the tabs. */
export const isOverTabs = (): boolean => (mainStack()?.routes.at(-1)?.name ?? 'Root') !== 'Root';
