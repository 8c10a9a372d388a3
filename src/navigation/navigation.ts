import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { AppConfig } from '../base/config';
import { freshKey } from './freshKey';
import { placesOf, type Place } from './places';
import type { ParamsOf, RouteName, Routes, WithParams } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

type AnyState = NavigationState | PartialState<NavigationState>;
interface Params {
  key?: number;
  screen?: string;
  params?: unknown;
}

/** The routes to open first for screens in a navigator that isn't mounted yet. */
const doors: Partial<Record<Place, RouteName>> = { tabs: 'Root', buying: 'Comprar' };

/**
 * All mounted navigators: first those around the visible page, from the innermost to the outermost,
 * then the covered ones in the same order.
 */
function navigators(root: AnyState | undefined): AnyState[] {
  const inView: AnyState[] = [];
  const others: (AnyState | undefined)[] = [];
  for (let state = root; state;) {
    const { routes, index = routes.length - 1 }: AnyState = state;
    inView.unshift(state);
    const hidden = routes.filter((_, i) => i !== index).reverse();
    others.push(...hidden.map((route) => route.state));
    state = routes[index]?.state;
  }
  return [...inView, ...others.flatMap(navigators)];
}

/** The key of the mounted navigator that has this route. */
function holderOf(name: string): string | undefined {
  const open = navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  return open.find((state) => state.routeNames?.includes(name))?.key;
}

/** A question to the user before `page` is closed because another page opens. */
interface Guard {
  page: RouteName;
  /** Asks the user. If she wants to close the page all the same, it calls `goOn`. */
  ask: (goOn: () => void) => void;
  /** Asks only if a notification or a link opens the other page, not if a button does. */
  linksOnly: boolean;
}
const guards = new Set<Guard>();

/**
 * Asks the user before `page` is closed because another page opens. Going back and signing out don't ask.
 * Returns the function that removes the guard.
 */
export function guardPage(page: RouteName, ask: Guard['ask'], linksOnly = false): () => void {
  const guard = { page, ask, linksOnly };
  guards.add(guard);
  return () => void guards.delete(guard);
}

/**
 * Whether `page` would be closed by opening the route `name` in the navigator
 * `target`, because that one is below the page.
 */
function closes(page: string, target: string, name: string, isNew: boolean): boolean {
  const isPage = (route: { name: string }) => route.name === page;
  const holder = navigators(navigationRef.getRootState()).find(({ routes }) => routes.some(isPage));
  if (!holder) return false;
  const below = holder.routes.slice(0, holder.routes.findIndex(isPage));
  if (holder.key === target) return !isNew && below.some((route) => route.name === name);
  return below.flatMap((route) => navigators(route.state)).some(({ key }) => key === target);
}

function go(name: RouteName, params?: Params, isLink = false): boolean {
  // The tab "Vender" has no page of its own: it opens the navigator for publishing.
  if (name === 'Vender') return go('Sell', undefined, isLink);
  const target = holderOf(name);
  if (!target) {
    const [door] = placesOf(name).flatMap((place) => doors[place] ?? []);
    return door !== undefined && go(door, { screen: name, params }, isLink);
  }
  // The same rules for the inner route. `params: undefined` removes the inner params of the last time.
  const nested = params?.screen && {
    params: undefined,
    initial: name !== 'Comprar',
    ...params,
    pop: true,
    merge: true,
  };
  const action = CommonActions.navigate(name, nested || params, { pop: true, merge: true });
  const goOn = () => navigationRef.dispatch({ ...action, target });
  // If `page` is a navigator, its own buttons lead from step to step. But a link into it leads away from the open step.
  const leavesStep = (page: RouteName) => isLink && page === name && !!params?.screen && isPageOpen(page);
  const guard = [...guards].find(
    ({ page, linksOnly }) =>
      (isLink || !linksOnly) && (leavesStep(page) || closes(page, target, name, params?.key !== undefined)),
  );
  if (guard) guard.ask(goOn);
  else goOn();
  return true;
}

/**
 * Goes back to the open page of that name and merges `params` into its old ones. If there is none, opens the page.
 * With a new `key` in `params` it always opens a new page. If no mounted navigator has the route yet, it tries
 * again after 100 ms. If that fails too, it logs an error in development and in sandbox builds.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  if (go(name, params)) return;
  setTimeout(() => {
    if (go(name, params) || !(__DEV__ || AppConfig.SANDBOX)) return;
    console.error(`No open navigator holds "${name}". It lives in: ${placesOf(name).join()}`);
  }, 100);
}

/** Goes back to a page that is surely open. It keeps its params, except those that are given here. */
export const backTo = <Name extends RouteName>(name: Name, params?: Partial<Routes[Name]>): void =>
  navigate(name, ...([params] as ParamsOf<Name>));

/** The page in focus. */
export const currentRoute = (): { key: string; name: string; params?: object } | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** Whether a page of that name is open, even if other pages cover it. */
export function isPageOpen(name: string): boolean {
  const holds = (state?: AnyState): boolean =>
    state?.routes.some((route) => route.name === name || holds(route.state)) ?? false;
  return navigationRef.isReady() && holds(navigationRef.getRootState());
}

/** Whether a page covers the tabs. */
export function isOverTabs(): boolean {
  const all = navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const main = all.find(({ routes }) => routes.some(({ name }) => name === 'Root'));
  return !!main && main.routes[main.index ?? main.routes.length - 1]?.name !== 'Root';
}

/** Replaces all pages of a navigator by these routes. */
export function resetTo<Names extends RouteName[]>(
  ...routes: { [Index in keyof Names]: { name: Names[Index] } & WithParams<Routes[Names[Index]]> }
): void {
  const target = routes[0] && holderOf(routes[0].name);
  if (target)
    navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target });
}

/** Always opens a new page. For steps that the user may go through more than once. */
export const openNew = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void =>
  navigate(name, ...([{ ...params, key: freshKey() }] as ParamsOf<Name>));

/**
 * Opens the page for a notification or a link. If that page is already open below the visible one, it opens a
 * second time on top: going back to it would close the visible page, and with it what the user has typed there. If
 * a page with a guard is open, it goes back nevertheless, because the guard asks the user first.
 */
export function openOver<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const isPage = placesOf(name).some((place) => place === 'everyone' || place === 'members');
  const isBelow = isPage && currentRoute()?.name !== name && isPageOpen(name);
  const isAsked = [...guards].some(({ page, linksOnly }) => !linksOnly && isPageOpen(page));
  const to = isBelow && !isAsked ? { ...params, key: freshKey() } : params;
  if (!go(name, to, true)) navigate(name, ...([to] as ParamsOf<Name>));
}
