/*
 * Takes one guest, and later the same user signed in, through `useAuthGuard` and
 * `returnToLastRoute` with a real store and the app's navigation functions. It is a single long
 * test whose steps build on each other: the navigation state, the store and the `action` mock
 * carry over from one step to the next, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { currentRoute, navigate, navigationRef, resetTo } from '~/navigation/navigation';
import type { RouteName } from '~/navigation/routes';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { setEmailVerified, setLogin, setPhoneVerified } from '~/state/auth/signInFamilies';
import { withApp } from '~/testing/app';
import { returnToLastRoute, useAuthGuard } from './authGuard';

const { store } = withApp();

const go = (...to: Parameters<typeof navigate>) => act(() => navigate(...to));

test('a guest who is sent to sign in comes back to her page, where the guarded action has not run', () => {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const guard = renderHook(useAuthGuard, { wrapper }).result.current;
  const action = jest.fn();
  const comeBack = () => act(() => store.dispatch(returnToLastRoute()));

  go('ProductDetailScreen', { productId: 1 });
  act(() => guard.validateWithCallback(action));
  expect(currentRoute()?.name).toBe('LoginOrRegister');
  comeBack();
  expect(currentRoute()).toMatchObject({ name: 'ProductDetailScreen', params: { productId: 1 } });
  expect(action).not.toHaveBeenCalled();

  // The guest finishes her registration on another day.
  act(() => resetTo({ name: 'App' as RouteName }));
  // After the reset this page is no longer open, so `returnToLastRoute` has to open it from the
  // stored params. Without the product id in them it would go to `Home`.
  store.dispatch(setLastRoute({ payload: { route: 'ProductDetailScreen', params: { productId: 1 } } }));
  comeBack();
  expect(currentRoute()).toMatchObject({ name: 'ProductDetailScreen', params: { productId: 1 } });

  act(() => guard.validateWithCallback(action));
  // Leaving the sign-in by going back has to clear the stored route too, or a later sign-in would
  // lead to this old page.
  act(() => navigationRef.goBack());
  expect(store.getState().auth.lastRoute).toBeNull();

  // Two navigators have this page: the guest comes back to the one that was open.
  go('Comprar', { screen: 'BuyProducts', params: { brand: 5 } });
  act(() => guard.validateWithCallback(action));
  comeBack();
  expect(currentRoute()).toMatchObject({ name: 'BuyProducts', params: { brand: 5 } });

  // The guard reads the store at each call, so the `guard` of the first render notices the
  // sign-in. The three calls made as a guest were dropped, not queued, which is why the action
  // counts one run.
  act(() => {
    store.dispatch(setEmailVerified({ payload: { value: true } }));
    store.dispatch(setPhoneVerified({ payload: { value: true } }));
    store.dispatch(setLogin({ isLoggedIn: true }));
  });
  act(() => guard.validateWithCallback(action));
  expect(action).toHaveBeenCalledTimes(1);
});
