import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { currentRoute, isPageOpen, navigate, type ParamsOf } from '~/navigation/navigation';
import type { RouteName } from '~/navigation/routes';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { isSignedIn } from '~/state/auth/selectors';
import type { AppState, AppThunk } from '~/state/store';

export interface AuthGuard {
  isAuthenticated(): boolean;
  /** Opens a member's page; a guest is sent to sign in and comes back to where she stood. */
  navigate<Name extends RouteName>(route: Name, params?: ParamsOf<Name>): void;
  /** The same for an action. It is not repeated after the sign-in. */
  validateWithCallback(action: () => void): void;
}

/** The page that begins a publication says in its params that it lies in a navigator of its own. */
function wayBack({ name, params = {} }: { name: string; params?: { stack?: string } }) {
  const { stack } = params;
  return stack === 'Sell' ? { route: stack, params: { ...params, screen: name } } : { route: name, params };
}

/** Lets members through and sends guests to sign in, from the page in focus. */
export function useAuthGuard(): AuthGuard {
  const store = useStore<AppState>();
  return useMemo(() => {
    const isAuthenticated = () => isSignedIn(store.getState());
    const pass = (action: () => void) => {
      const here = currentRoute();
      // In the middle of a registration she may follow closets already.
      if (isAuthenticated() || here?.name === 'FollowClosets') return action();
      if (here) store.dispatch(setLastRoute({ payload: wayBack(here) }));
      navigate('Auth', { screen: 'LoginOrRegister' });
    };
    return {
      isAuthenticated,
      navigate: (route, params) => pass(() => navigate(route, params)),
      validateWithCallback: pass,
    };
  }, [store]);
}

const needsId = ['ProductDetailScreen', 'ClosetDetailScreen'];

export const forgetLastRoute = () => setLastRoute({ payload: { route: null, params: null } });

/** Brings her who signed in back to where she was sent from, once: to the open page as she left it, else to a new one. */
export const returnToLastRoute = (): AppThunk => (dispatch, getState) => {
  const { lastRoute, lastRouteParams } = getState().auth;
  const params = lastRouteParams as Record<string, unknown> | null;
  const nested = typeof params?.screen === 'string';
  const lost = needsId.includes(lastRoute ?? '') && !Object.keys(params ?? {}).length;
  dispatch(forgetLastRoute());
  if (!lastRoute) navigate('Home');
  else if (nested) navigate(lastRoute as RouteName, params);
  else if (isPageOpen(lastRoute)) navigate(lastRoute as RouteName);
  else navigate(lost ? 'Home' : (lastRoute as RouteName), lost ? undefined : params);
};
