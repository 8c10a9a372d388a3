import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { closeSignInAgain } from '~/navigation/closing';
import { backTo, currentRoute, isPageOpen, navigate } from '~/navigation/navigation';
import type { ParamsOf, RouteName } from '~/navigation/routes';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { isSignedIn } from '~/state/auth/selectors';
import { signInFirst } from '~/state/auth/signInFirst';
import type { AppStore, AppThunk } from '~/state/store';

interface AuthGuard {
  isAuthenticated(): boolean;
  /** Opens a page for members. A guest has to sign in first, and then returns to the page where she was. */
  navigate<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): void;
  /** Runs an action for members. A guest has to sign in first, and the action doesn't run after that by itself. */
  validateWithCallback(action: () => void): void;
}

/**
 * The route to return to after the sign-in. The first page of publishing is in the
 * navigator `Sell`, which its params name.
 */
function wayBack({ name, params = {} }: { name: string; params?: { stack?: string } }) {
  const { stack } = params;
  return stack === 'Sell' ? { route: stack, params: { ...params, screen: name } } : { route: name, params };
}

/**
 * For everything that needs a member. A guest is sent to the sign-in, and the page in
 * focus is stored as the one to return to.
 */
export function useAuthGuard(): AuthGuard {
  const store = useStore() as AppStore;
  return useMemo(() => {
    const isAuthenticated = () => isSignedIn(store.getState());
    const pass = (action: () => void) => {
      const here = currentRoute();
      // On this page a new user can follow closets before her registration is complete.
      if (isAuthenticated() || here?.name === 'FollowClosets') return action();
      if (here) store.dispatch(signInFirst(wayBack(here)));
    };
    return {
      isAuthenticated,
      navigate: (route, ...params) => pass(() => navigate(route, ...params)),
      validateWithCallback: pass,
    };
  }, [store]);
}

export const forgetLastRoute = () => setLastRoute({ payload: { route: null, params: null } });

/** These pages can't be opened without the id in their params. */
const needsId = ['ProductDetailScreen', 'ClosetDetailScreen'];

/**
 * Takes the user back to the page from which she was sent to the sign-in, and forgets that page. If the page is
 * still open, it stays as she left it, otherwise it is opened again. If her session had ended, all her pages are still
 * open below the sign-in.
 */
export const returnToLastRoute = (): AppThunk => (dispatch, getState) => {
  if (closeSignInAgain()) return;
  const { lastRoute, lastRouteParams } = getState().auth;
  const route = lastRoute as RouteName | null;
  const params = (lastRouteParams ?? {}) as { screen?: unknown };
  dispatch(forgetLastRoute());
  if (!route) return navigate('Home');
  // `route` is a navigator, and `params` name the page in it.
  if (typeof params.screen === 'string') return navigate(route, params);
  if (isPageOpen(route)) return backTo(route);
  const isIdMissing = needsId.includes(route) && !Object.keys(params).length;
  if (isIdMissing) return navigate('Home');
  navigate(route, params);
};
