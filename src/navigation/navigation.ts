import { CommonActions, StackActions } from '@react-navigation/native';
import { AppConfig } from '../base/config';
import { close, openIn } from './closing';
import { freshKey } from './freshKey';
import { currentRoute, isPageOpen, mainStack, navigationRef, navigators, type PageRoute } from './openPages';
import { placesOf, type Place } from './places';
import type { ParamsOf, RouteName, Routes, WithParams } from './routes';

export { currentRoute, isOverTabs, isPageOpen, navigationRef } from './openPages';

interface Params {
  key?: number;
  screen?: string;
  params?: object;
}

/** The routes to open first for screens in a navigator that isn't mounted yet. */
const doors: Partial<Record<Place, RouteName>> = {
  tabs: 'Root',
  ownTabs: 'Root',
  buying: 'Comprar',
  signingIn: 'Auth',
};

/** The key of the mounted navigator that has this route. */
const holderOf = (name: string): string | undefined =>
  navigators().find(({ routeNames }) => routeNames?.includes(name))?.key;

/** The same for a navigator inside the route `name`. If this route is open twice, as `Auth` can be, in the upper one. */
const innerOf = (name: string, screen: string): string | undefined =>
  navigators()
    .flatMap(({ routes }) => routes.filter((route) => route.name === name).reverse())
    .find(({ state }) => state?.routeNames?.includes(screen))?.state?.key;

function go(name: RouteName, params?: Params): boolean {
  // The tab "Vender" has no page of its own: it opens the navigator for publishing.
  if (name === 'Vender') return go('Sell');
  const { screen } = params ?? {};
  const inner = screen && innerOf(name, screen);
  if (inner) {
    openIn(inner, screen, params?.params);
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

/** Returns to a page that the user has left, or to one that she has opened since with the same params. */
export function returnTo({ key, name, params }: PageRoute): void {
  const { key: target, routes = [], routeNames } = mainStack() ?? {};
  const about = (of?: object) => JSON.stringify({ ...of, key: undefined });
  const place = routes.findLastIndex(
    (route) => route.key === key || (route.name === name && about(route.params) === about(params)),
  );
  if (place >= 0) close({ ...StackActions.pop(routes.length - 1 - place), target });
  else if (routeNames?.includes(name)) openNew<RouteName>(name as RouteName, params);
  else navigate<RouteName>(name as RouteName, params);
}
