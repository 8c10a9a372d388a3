import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';
import { holds, mainStack, navigationRef, navigators, type AnyState } from './openPages';
import { placesOf } from './places';

/** An action that closes pages. */
export interface Closing extends NavigationAction {
  /** What follows when they are closed. */
  next?: () => void;
  /** The question to which the user has answered that she wants to leave. "all": she isn't asked anything. */
  agreed?: unknown;
}

let isOver = false;
/** While `lead` opens the next page, nobody is asked about those that close: what is typed there is of no use any more. */
export function withoutQuestions(lead: () => void): void {
  isOver = true;
  try {
    lead();
  } finally {
    isOver = false;
  }
}

/** Closes pages, unless `useLeavingQuestion` asks the user about one of them. If she agrees, it is called again. */
export function close(action: Closing): void {
  navigationRef.dispatch(isOver ? { ...action, agreed: 'all' } : action);
  action.next?.();
}

/**
 * Closes the open page without asking the user: everything on it has just been saved, or she wants to drop it. Any other
 * action needs a `target`, because she may have opened another page meanwhile.
 */
export const closeUnasked = (action?: Closing & { target: string | undefined }): void =>
  close({ ...(action ?? CommonActions.goBack()), agreed: 'all' });

/** Goes back to an open page of that name and merges `params` into its old ones. If there is none, opens the page. */
const toRoute = (name: string, params?: object) =>
  CommonActions.navigate(name, params, { pop: true, merge: true });

/** If other pages cover the navigator `target`: the outermost stack with such pages, and its route below them. */
function coverOf(
  target: string,
  state: AnyState = navigationRef.getRootState()!,
): { stack: string; route: string } | undefined {
  const { key: stack, type, routes } = state;
  const holder = routes.find(
    (route) => route.state && navigators(route.state).some(({ key }) => key === target),
  );
  if (!stack || !holder) return undefined;
  const isCovered = type === 'stack' && holder !== routes.at(-1);
  return isCovered ? { stack, route: holder.name } : coverOf(target, holder.state);
}

/**
 * Opens a route in the navigator `target`. The pages that cover this navigator are closed first, each stack by itself:
 * React Navigation would close them without asking the pages.
 */
export function openIn(target: string, name: string, params?: object): void {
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

const closeLast = ({ key: target }: AnyState, count: number) =>
  count > 0 && closeUnasked({ ...StackActions.pop(count), target });

/**
 * Closes what covers the page with this key. In a navigator of steps, such as `Sell`, the open step stays, without the
 * lists that the user has opened from there.
 */
export function uncover(key: string): void {
  const main = mainStack();
  const place = main?.routes.findIndex((route) => holds(route, (page) => page.key === key)) ?? -1;
  if (!main || place < 0) return;
  closeLast(main, main.routes.length - 1 - place);
  const steps = main.routes[place]!.state;
  const open = steps?.routes.findLastIndex(({ name }) => placesOf(name).length === 1) ?? -1;
  if (steps && open >= 0) closeLast(steps, steps.routes.length - 1 - open);
}

/** Leaves only the first page of the sign-in, if that is still open. */
export function restartSignIn(): void {
  const stack = navigators().find(({ routeNames }) => routeNames?.includes('Login'));
  const first = CommonActions.reset({ index: 0, routes: [{ name: 'LoginOrRegister' }] });
  if (stack) closeUnasked({ ...first, target: stack.key });
}

/**
 * Opens the sign-in over all pages of a member whose session has ended. She may have other pages of `Auth` open, such as
 * the one for a PIN, so this is always a new `Auth`.
 */
export function openSignInAgain(): void {
  const auth = StackActions.push('Auth', { screen: 'LoginOrRegister', isAgain: true });
  navigationRef.dispatch({ ...auth, target: navigationRef.getRootState()!.key });
}

/** Whether this route is that sign-in. */
export const isAgain = (route?: { params?: object }): boolean =>
  !!(route?.params as { isAgain?: true } | undefined)?.isAgain;

/** Closes it, so that she is where she was. Returns false if it isn't open. */
export function closeSignInAgain(): boolean {
  const { key: target, routes } = navigationRef.getRootState()!;
  const isOpen = isAgain(routes.at(-1));
  if (isOpen) closeUnasked({ ...StackActions.pop(), target });
  return isOpen;
}

/**
 * Closes all pages of the last user. Also the tabs open anew, so that the next one doesn't see what she has searched
 * for. The sign-in pages stay if they are open, but not those below them.
 */
export function startAfresh(): void {
  if (!navigationRef.isReady()) return;
  const { key: target, routes } = navigationRef.getRootState()!;
  const others = routes.slice(-1).filter(({ name }) => name !== 'App');
  const fresh = CommonActions.reset({ index: others.length, routes: [{ name: 'App' }, ...others] } as never);
  closeUnasked({ ...fresh, target });
}
