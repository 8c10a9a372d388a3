/*
 * Drives the whole app through its navigation and store and checks which page ends up in front.
 * `withApp` supplies the store and the rendered app that the tests share; `go` and `signIn` wrap
 * their changes in `act`, so that the pages have settled before `here` is asked.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { freshKey } from '../navigation/freshKey';
import { currentRoute, isPageOpen, navigate, resetTo } from '../navigation/navigation';
import type { RouteName } from '../navigation/routes';
import { links } from '../platform/links';
import { logoutDone, setEmailVerified, setLogin, setPhoneVerified } from '../state/auth/signInFamilies';
import { arrivesAt, dispatch, goBack, withApp } from '../testing/app';
import { AppRoot } from './AppRoot';
import { loadLaterScreens } from './navigators/componentOf';

const { store } = withApp();

const go = (...to: Parameters<typeof navigate>) => act(() => navigate(...to));
const here = () => currentRoute()?.name;
/**
 * The login comes last, so email and phone are already verified when the user counts as logged in.
 */
const signIn = () =>
  act(() => {
    store.dispatch(setEmailVerified({ payload: { value: true } }));
    store.dispatch(setPhoneVerified({ payload: { value: true } }));
    store.dispatch(setLogin({ isLoggedIn: true }));
  });

test('every page can be loaded', async () => {
  const later = await loadLaterScreens();
  for (const load of Object.values(later)) expect(load().default).toBeInstanceOf(Function);
});

test('a link that arrives while the app is loading is followed after the one that opened it', async () => {
  // The app has to start anew here, because the launch link is asked for only while it starts.
  screen.unmount();
  jest.spyOn(links, 'launchLink').mockResolvedValueOnce('/t&c.pdf');
  const onLink = jest.spyOn(links, 'onLink');
  render(<AppRoot />);
  // Calls the listener that the app has just registered, before the launch link has resolved. So
  // /live waits in the queue and opens on top of the terms, and going back uncovers them.
  act(() => onLink.mock.lastCall?.[0]('/live'));
  await arrivesAt('OnLiveScreen');
  await goBack();
  expect(here()).toBe('TermsAndConditions');
});

test('navigate goes back to an open page of that name, or opens a new one if it gets a fresh key', () => {
  go('ProductDetailScreen', { productId: 1 });
  go('ClosetDetailScreen', { userId: 2 });
  // Product 1 is still open below the closet, so this goes back to it, keeps its params and drops
  // the closet.
  go('ProductDetailScreen');
  expect(currentRoute()).toMatchObject({ name: 'ProductDetailScreen', params: { productId: 1 } });
  expect(isPageOpen('ClosetDetailScreen')).toBe(false);
  // With a fresh key product 3 gets a page of its own, although product 1 is open. The tab that
  // follows lies below both and closes them.
  go('ProductDetailScreen', { productId: 3, key: freshKey() });
  go('Comprar', { screen: 'BuyProducts', params: { brand: 5 } });
  expect(currentRoute()).toMatchObject({ name: 'BuyProducts', params: { brand: 5 } });
  expect(isPageOpen('ProductDetailScreen')).toBe(false);
});

test('the page for no internet opens over a registration, which stays', () => {
  go('Auth', { screen: 'CreateAccount' } as never);
  go('Offline');
  expect([here(), isPageOpen('CreateAccount')]).toEqual(['Offline', true]);
});

test('pages for members open only after signing in, and signing out closes them', async () => {
  const told = jest.spyOn(console, 'error').mockImplementation();
  go('CheckoutDetail');
  // The refusal is reported through console.error, which is silenced only until the message has
  // been seen, so later errors show up again.
  await waitFor(() => expect(told).toHaveBeenCalledWith(expect.stringContaining('"CheckoutDetail"')));
  told.mockRestore();
  expect(here()).toBe('Home');
  signIn();
  go('CheckoutDetail');
  expect(here()).toBe('CheckoutDetail');
  await dispatch(logoutDone());
  expect(here()).toBe('Home');
});

// Selling starts with the pictures even for a guest; the other two tabs ask for a sign-in first.
test.each<[string, string]>([
  ['Vender', 'ImageSelection'],
  ['Notificaciones', 'LoginOrRegister'],
  ['Perfil', 'LoginOrRegister'],
])('the tab %s leads a guest to %s and stays as it was', (tab, page) => {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(tab) }));
  expect(here()).toBe(page);
  // Back at the tabs, Home must still be the chosen one: the press opened a page over them without
  // switching.
  act(() => resetTo({ name: 'App' as RouteName }));
  expect(here()).toBe('Home');
});
