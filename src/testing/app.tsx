import type { InitialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Action } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import type { ReactTestInstance } from 'react-test-renderer';
import { AppRoot } from '../app/AppRoot';
import { Main } from '../app/Main';
import { loadLaterScreens } from '../app/navigators/componentOf';
import store from '../app/store';
import { currentRoute, navigate, navigationRef } from '../navigation/navigation';
import { placesOf, type Place } from '../navigation/places';
import type { ParamsOf, RouteName, ScreenName } from '../navigation/routes';
import type { SignInRoutes } from '../navigation/signIn';
import { backHandlers } from '../platform/back.web';
import type { AppThunk } from '../state/store';
import { withServer } from './server';

/**
 * The time limit for loading the code, in milliseconds. When the tests run for the first time, Babel compiles
 * all of it.
 */
const LOADING = 180_000;

/** The navigators around each place, the outermost first. */
const around: Record<Place, string[]> = {
  tabs: ['App', 'Root'],
  ownTabs: ['App', 'Root'],
  buying: ['App', 'Root', 'Comprar'],
  everyone: ['App'],
  own: ['App'],
  members: ['App'],
  confirmations: ['App'],
  publishing: ['App', 'Sell'],
  signingIn: ['Auth'],
};

/**
 * For tests of one screen. `open` renders it, and each test has a new sandbox. Other pages open over the screen as in
 * the app. But there is no home page, which in the app has already loaded the brands, the categories and the cart.
 */
export function withScreen<Name extends ScreenName>(name: Name) {
  beforeAll(async () => {
    const screens = await loadLaterScreens();
    screens[name]?.();
  }, LOADING);

  const open = async (...[params]: ParamsOf<Name>) => {
    const opened = around[placesOf(name)[0]!].reduceRight<InitialState>(
      (state, outer) => ({ routes: [{ name: outer, state }] }),
      { routes: [{ name, params }] },
    );
    render(
      <Provider store={store}>
        <Main opened={opened} />
      </Provider>,
    );
    // Runs what the effects of the first render start.
    await act(async () => undefined);
  };
  return { open, ...withServer() };
}

interface AppOptions {
  /** For tests of the home page. In all others it is empty, because it takes long to render. */
  withHome?: boolean;
}

/** For tests that lead through several screens: renders the whole app, open at the home page, before each test. */
export function withApp({ withHome = false }: AppOptions = {}) {
  beforeAll(async () => {
    // Load the code of all screens now, so that no test has to wait for it.
    const screens = await loadLaterScreens();
    for (const load of Object.values(screens)) load();
  }, LOADING);

  const server = withServer();
  beforeEach(async () => {
    for (const path of withHome ? [] : ['/home', '/homes/*/user']) {
      // One section of an unknown type, which shows nothing. Without any section the app would load the page
      // again and again.
      await server.sandbox.answer(path, { body: [{ type: '', title: '', source: '' }] });
    }
    render(<AppRoot />);
    await screen.findByRole('button', { name: /Comprar/ });
  });
  return server;
}

export const openSignIn = <Name extends keyof SignInRoutes>(name: Name, params?: SignInRoutes[Name]) =>
  act(async () => navigate('Auth', { screen: name, params } as Parameters<typeof navigate<'Auth'>>[1]));

export const arrivesAt = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
export const goTo = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) =>
  act(async () => navigate(name, ...params));
export const goBack = () => act(async () => navigationRef.goBack());
/** For a page or a dialog that handles the back key itself. */
export const pressBackKey = () => act(async () => backHandlers.at(-1)!());
/** Dispatches to the store of the open app. If the action is a request, waits for its response. */
export const dispatch = (action: Action | AppThunk<unknown>) =>
  act(async () => void (await store.dispatch(action)));

/**
 * For an element that `press` can't find, because it has no name or shares it with others. A button that shows a spinner
 * ignores presses, so this waits for its end, as a user does.
 */
export async function pressOn(element: ReactTestInstance) {
  await waitFor(() => expect(element).not.toBeBusy());
  await act(async () => void fireEvent.press(element));
}
export const press = (name: string | RegExp, role = 'button') => pressOn(screen.getByRole(role, { name }));
export const type = (label: string | RegExp, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
/** Scrolls the list that contains this row to its end, so that it requests the next page. */
export const scrollToEnd = (row: ReactTestInstance) =>
  act(async () => {
    const nativeEvent = {
      contentOffset: { x: 0, y: 5400 },
      contentSize: { width: 390, height: 6000 },
      layoutMeasurement: { width: 390, height: 600 },
    };
    fireEvent(row, 'scrollBeginDrag', { nativeEvent });
  });
/** Waits until the element is there, and presses the newest one: pages under the open one may have the same. */
export async function pressNewest(name: string | RegExp, role = 'button') {
  const found = await screen.findAllByRole(role, { name });
  await pressOn(found.at(-1)!);
}
/** Chooses an option in one of the kit's pickers. In a long list, `typed` is entered into its search field first. */
export async function pick(title: string, name: string | RegExp, typed?: string) {
  await press(RegExp(`^${title}`));
  if (typed) await type('Buscar', typed);
  const option = await screen.findByRole('radio', { name });
  await act(async () => void fireEvent.press(option));
}
