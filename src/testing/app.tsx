import type { InitialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Action } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import type { ReactTestInstance } from 'react-test-renderer';
import { AppRoot } from '../app/AppRoot';
import { Main } from '../app/Main';
import { loadLaterScreens } from '../app/navigators/componentOf';
import store from '../app/store';
import { currentRoute, navigate, navigationRef, type ParamsOf } from '../navigation/navigation';
import { placesOf, type Place } from '../navigation/places';
import type { RouteName, Routes, ScreenName } from '../navigation/routes';
import type { SignInRoutes } from '../navigation/signIn';
import type { AppThunk } from '../state/store';
import { withServer } from './server';

/** On a machine that has never run the tests all code is translated first. */
const READING = 180_000;

/** The navigators around each place, the outermost first. */
const around: Record<Place, string[]> = {
  tabs: ['App', 'Root'],
  buying: ['App', 'Root', 'Comprar'],
  everyone: ['App'],
  members: ['App'],
  confirmations: ['App'],
  publishing: ['App', 'Sell'],
  signingIn: ['Auth'],
};

/**
 * One screen alone, in front of a sandbox of its own for each test of the file: `open` draws it. What it leads to
 * opens over it as in the app, but no home page was there before, which loads the brands, the categories and the cart.
 */
export function withScreen<Name extends ScreenName>(name: Name) {
  beforeAll(async () => {
    const screens = await loadLaterScreens();
    screens[name]?.();
  }, READING);

  const open = async (params?: Routes[Name]) => {
    const opened = around[placesOf(name)[0]!].reduceRight<InitialState>(
      (state, outer) => ({ routes: [{ name: outer, state }] }),
      { routes: [{ name, params }] },
    );
    render(
      <Provider store={store}>
        <Main opened={opened} />
      </Provider>,
    );
    // What the first drawing starts.
    await act(async () => undefined);
  };
  return { open, ...withServer() };
}

interface AppOptions {
  /** For tests of the first page. For all others it is empty: it takes longer to draw than what they try. */
  withHome?: boolean;
}

/** The whole app, open at its first page: for stories that lead through several. */
export function withApp({ withHome = false }: AppOptions = {}) {
  beforeAll(async () => {
    // No test waits for code that the app reads when it needs it.
    const screens = await loadLaterScreens();
    for (const read of Object.values(screens)) read();
  }, READING);

  const server = withServer();
  beforeEach(async () => {
    for (const path of withHome ? [] : ['/home', '/homes/*/user']) {
      // One section, of a kind that the app doesn't know: a page without any would be loaded again and again.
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
export const goTo = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>) =>
  act(async () => navigate(name, params));
export const goBack = () => act(async () => navigationRef.goBack());
/** Changes the store under the open pages, and waits for the answer of a request. */
export const dispatch = (action: Action | AppThunk<unknown>) =>
  act(async () => void (await store.dispatch(action)));

/** For what has no name of its own, or shares it with others. */
export const pressOn = (element: ReactTestInstance) => act(async () => void fireEvent.press(element));
export const press = (name: string | RegExp, role = 'button') => pressOn(screen.getByRole(role, { name }));
export const type = (label: string | RegExp, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
/** Scrolls the list that holds this row to its end, where it asks for the next page. */
export const scrollToEnd = (row: ReactTestInstance) =>
  act(async () => {
    const nativeEvent = {
      contentOffset: { x: 0, y: 5400 },
      contentSize: { width: 390, height: 6000 },
      layoutMeasurement: { width: 390, height: 600 },
    };
    fireEvent(row, 'scrollBeginDrag', { nativeEvent });
  });
/** Waits for it. Where pages underneath have the same, the newest is pressed. */
export async function pressNewest(name: string | RegExp, role = 'button') {
  const found = await screen.findAllByRole(role, { name });
  await pressOn(found.at(-1)!);
}
/** Chooses from a picker of the kit; `typed` finds the option in a long list. */
export async function pick(title: string, name: string | RegExp, typed?: string) {
  await press(RegExp(`^${title}`));
  if (typed) await type('Buscar', typed);
  const option = await screen.findByRole('radio', { name });
  await act(async () => void fireEvent.press(option));
}
