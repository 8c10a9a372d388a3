import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { AppConfig } from '../base/config';
import { freshKey } from './freshKey';
import { placesOf, type Place } from './places';
import type { RouteName, Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

type AnyState = NavigationState | PartialState<NavigationState>;
interface Params {
  key?: number;
  screen?: string;
  params?: unknown;
}

/** A fresh `key` opens a new page. */
export type ParamsOf<Name extends RouteName> = (Routes[Name] & { key?: number }) | null;

/** What opens the navigators whose screens may be asked for before they were ever opened. */
const doors: Partial<Record<Place, RouteName>> = { tabs: 'Root', buying: 'Comprar' };

/** The open navigators: first those of the page in view, from the inside out, then those under it in the same way. */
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

/** The open navigator that answers for a route. */
function holderOf(name: string): string | undefined {
  const open = navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  return open.find((state) => state.routeNames?.includes(name))?.key;
}

/** What has to be asked before a page is closed by one that opens elsewhere. */
interface Guard {
  page: RouteName;
  /** Who wants to leave it all the same goes on with this. */
  ask: (goOn: () => void) => void;
  /** Its own buttons may close it: only notifications and links are asked about. */
  linksOnly: boolean;
}
const guards = new Set<Guard>();

/** Answers how to end it. A step back and a sign-out aren't asked about. */
export function guardPage(page: RouteName, ask: Guard['ask'], linksOnly = false): () => void {
  const guard = { page, ask, linksOnly };
  guards.add(guard);
  return () => void guards.delete(guard);
}

/** Whether the way to this route leads below that page, which goes then. */
function closes(page: string, target: string, name: string, isNew: boolean): boolean {
  const isPage = (route: { name: string }) => route.name === page;
  const holder = navigators(navigationRef.getRootState()).find(({ routes }) => routes.some(isPage));
  if (!holder) return false;
  const below = holder.routes.slice(0, holder.routes.findIndex(isPage));
  if (holder.key === target) return !isNew && below.some((route) => route.name === name);
  return below.flatMap((route) => navigators(route.state)).some(({ key }) => key === target);
}

function go(name: RouteName, params?: Params | null, isLink = false): boolean {
  // The tab has no page of its own.
  if (name === 'Vender') return go('Sell', undefined, isLink);
  const target = holderOf(name);
  if (!target) {
    const [door] = placesOf(name).flatMap((place) => doors[place] ?? []);
    return door !== undefined && go(door, { screen: name, params }, isLink);
  }
  // The inner route follows the same rules; a missing `params` must not leave the previous inner ones in force.
  const nested = params?.screen && {
    params: undefined,
    initial: name !== 'Comprar',
    ...params,
    pop: true,
    merge: true,
  };
  const action = CommonActions.navigate(name, nested || (params ?? undefined), { pop: true, merge: true });
  const goOn = () => navigationRef.dispatch({ ...action, target });
  const guard = [...guards].find(
    ({ page, linksOnly }) => (isLink || !linksOnly) && closes(page, target, name, params?.key !== undefined),
  );
  if (guard) guard.ask(goOn);
  else goOn();
  return true;
}

/**
 * Goes back to the open page of that name, with its old params, or opens it. With a fresh `key` among the params it
 * always opens a new page. What no open navigator holds yet is asked for once more after 100 ms; while the app is
 * being tried, whoever asks in vain is told.
 */
export function navigate<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
  const given = params as Params | null | undefined;
  if (go(name, given)) return;
  setTimeout(() => {
    if (go(name, given) || !(__DEV__ || AppConfig.SANDBOX)) return;
    console.error(`No open navigator holds "${name}". It lives in: ${placesOf(name).join()}`);
  }, 100);
}

/** The page in focus. */
export const currentRoute = (): { key: string; name: string; params?: object } | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** Whether a page of that name lies open, under others or not. */
export function isPageOpen(name: string): boolean {
  const holds = (state?: AnyState): boolean =>
    state?.routes.some((route) => route.name === name || holds(route.state)) ?? false;
  return navigationRef.isReady() && holds(navigationRef.getRootState());
}

/** Whether a page lies over the tabs. */
export function isOverTabs(): boolean {
  const all = navigators(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const main = all.find(({ routes }) => routes.some(({ name }) => name === 'Root'));
  return !!main && main.routes[main.index ?? main.routes.length - 1]?.name !== 'Root';
}

type Opened<Name extends RouteName> = { name: Name } & (undefined extends Routes[Name]
  ? { params?: Routes[Name] }
  : { params: Routes[Name] });

/** Leaves these routes alone in the navigator that holds them. */
export function resetTo<Names extends RouteName[]>(
  ...routes: { [Index in keyof Names]: Opened<Names[Index]> }
): void {
  const target = routes[0] && holderOf(routes[0].name);
  if (target)
    navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target });
}

/** Opens a new page, whatever lies open: for who goes forward on a road that may have been walked before. */
export const openNew = <Name extends RouteName>(name: Name, params?: Routes[Name]): void =>
  navigate(name, { ...params, key: freshKey() } as ParamsOf<Name>);

/**
 * Leads to where a notification or a link points. What lies open below opens anew, so that the page in view stays with
 * what is written there; one that asks before it is left does so.
 */
export function openOver<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
  const isPage = placesOf(name).some((place) => place === 'everyone' || place === 'members');
  const isBelow = isPage && currentRoute()?.name !== name && isPageOpen(name);
  const isAsked = [...guards].some(({ page, linksOnly }) => !linksOnly && isPageOpen(page));
  const to = isBelow && !isAsked ? ({ ...params, key: freshKey() } as ParamsOf<Name>) : params;
  if (!go(name, to as Params | null | undefined, true)) navigate(name, to);
}
