import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { AppConfig } from '../base/config';
import { freshKey } from './freshKey';
import { isForMembers, isStep, placesOf, type Place } from './places';
import type { ParamsOf, RouteName, Routes, WithParams } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

type AnyState = NavigationState | PartialState<NavigationState>;
interface Params {
  key?: number;
  screen?: string;
  params?: unknown;
}

/** The routes to open first for screens in a navigator that isn't mounted yet. */
const doors: Partial<Record<Place, RouteName>> = { tabs: 'Root', ownTabs: 'Root', buying: 'Comprar' };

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

/** An action that closes pages. */
export interface Closing extends NavigationAction {
  /** What follows when they are closed. */
  next?: () => void;
  /** What the user has agreed to lose. "all" closes the pages without asking her. */
  agreed?: unknown;
}

/** Closes pages, unless `useLeavingQuestion` asks the user about one of them. If she agrees, it is called again. */
export function close(action: Closing): void {
  navigationRef.dispatch(action);
  action.next?.();
}

/** Closes the open page without asking the user: everything on it has just been saved, or she wants to drop it. */
export const closeUnasked = (action: Closing = CommonActions.goBack()): void =>
  close({ ...action, agreed: 'all' });

/** Like a press on a link between two pages: goes back to an open page of that name, and keeps its params. */
const toRoute = (name: string, params?: object) =>
  CommonActions.navigate(name, params, { pop: true, merge: true });

type Cover = Record<'stack' | 'route', string>;
/** If other pages cover the navigator `target`: the outermost stack with such pages, and its route below them. */
function coverOf(target: string, state?: AnyState): Cover | undefined {
  const { key: stack, type, routes } = state ?? navigationRef.getRootState()!;
  const holder = routes.find((route) => navigators(route.state).some(({ key }) => key === target));
  if (!stack || !holder) return undefined;
  const isCovered = type === 'stack' && holder !== routes.at(-1);
  return isCovered ? { stack, route: holder.name } : coverOf(target, holder.state);
}

/**
 * Opens a route in the navigator `target`. The pages that cover this navigator are closed first, each stack by itself:
 * React Navigation would close them without asking the pages.
 */
function openIn(target: string, name: string, params?: object): void {
  const cover = coverOf(target);
  if (!cover) return close({ ...toRoute(name, params), target });
  let isOpen = false;
  const next = () => {
    if (isOpen || coverOf(target)?.stack === cover.stack) return;
    isOpen = true;
    openIn(target, name, params);
  };
  close({ ...toRoute(cover.route), target: cover.stack, next });
}

/** The navigator inside the route `name`, if it is mounted and has this screen. */
const navigatorIn = (name: string, screen: string): string | undefined =>
  navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined)
    .flatMap(({ routes }) => routes.filter((route) => route.name === name))
    .find(({ state }) => state?.routeNames?.includes(screen))?.state?.key;

function go(name: RouteName, params?: Params): boolean {
  // The tab "Vender" has no page of its own: it opens the navigator for publishing.
  if (name === 'Vender') return go('Sell');
  const { screen } = params ?? {};
  const inner = screen && navigatorIn(name, screen);
  if (inner) {
    openIn(inner, screen, params?.params as object | undefined);
    return true;
  }
  const target = holderOf(name);
  if (!target) {
    const [door] = placesOf(name).flatMap((place) => doors[place] ?? []);
    return door !== undefined && go(door, { screen: name, params });
  }
  // The same rules for the inner route. `params: undefined` removes the inner params of the last time.
  const nested = screen && {
    params: undefined,
    initial: name !== 'Comprar',
    ...params,
    pop: true,
    merge: true,
  };
  openIn(target, name, nested || params);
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

/** The stack whose pages cover the tabs. */
const mainStack = () =>
  navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined).find(({ routeNames }) =>
    routeNames?.includes('Root'),
  );

/** Whether a page covers the tabs. */
export const isOverTabs = (): boolean => (mainStack()?.routes.at(-1)?.name ?? 'Root') !== 'Root';

/**
 * Closes what covers the page with this key. In a navigator of steps, such as `Sell`, the open step stays, without the
 * lists that the user has opened from there.
 */
export function uncover(page: string): void {
  const closeLast = (count: number, { key: target }: AnyState) =>
    count > 0 && closeUnasked({ ...StackActions.pop(count), target });
  const main = mainStack();
  const holds = (state?: AnyState): boolean =>
    state?.routes.some(({ key, state: inner }) => key === page || holds(inner)) ?? false;
  const place = main?.routes.findIndex(({ key, state }) => key === page || holds(state)) ?? -1;
  if (!main || place < 0) return;
  closeLast(main.routes.length - 1 - place, main);
  const steps = main.routes[place]!.state;
  const isStep = ({ name }: { name: string }) => placesOf(name).length === 1;
  if (steps) closeLast(steps.routes.length - 1 - steps.routes.findLastIndex(isStep), steps);
}

/**
 * Where a member who has to sign in again comes back to: the open page, or if that one can't open alone, the next one
 * below it. Undefined if that page is for everybody.
 */
export function placeToReturn(): { route: string; params?: object } | undefined {
  const pages = mainStack()?.routes.filter(({ name }) => !isStep(name)) ?? [];
  const top = pages.at(-1);
  const { name, params } = (top?.name === 'Root' && top.state?.routes[top.state.index ?? 0]) || top || {};
  // Only members can be past the first step of publishing.
  if (name === 'Sell') return { route: name };
  return name && isForMembers(name) ? { route: name, params } : undefined;
}

/**
 * Closes all pages of the last user. Also the tabs open anew, so that the next one doesn't see what she has searched
 * for. Open sign-in pages stay.
 */
export function startAfresh(): void {
  if (!navigationRef.isReady()) return;
  const { key: target, routes } = navigationRef.getRootState()!;
  const others = routes.filter(({ name }) => name !== 'App');
  const fresh = CommonActions.reset({ index: others.length, routes: [{ name: 'App' }, ...others] } as never);
  closeUnasked({ ...fresh, target });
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
 * second time on top: going back to it would close the visible page, and with it what the user has typed there.
 */
export function openOver<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const isPage = !!mainStack()?.routeNames?.includes(name);
  const isBelow = isPage && currentRoute()?.name !== name && isPageOpen(name);
  navigate(name, ...([isBelow ? { ...params, key: freshKey() } : params] as ParamsOf<Name>));
}
