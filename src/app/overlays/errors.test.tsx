/*
 * Tests the app's ways of reporting failures, each with its own setup. The first test sends real
 * client calls to a sandbox and checks both the dialog and the status that the caller gets. The
 * second puts failures straight into the store. The last lets a page throw inside a navigation
 * container and follows the way out of the error page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { ask } from '~/state/core/ask';
import { ApiClient } from '~/state/core/client';
import { showFailure } from '~/state/core/request';
import { configureStore, type AppStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { ErrorBoundary } from './ErrorBoundary';
import { GenericErrorModal } from './GenericErrorModal';
import { ServerErrorHandler } from './ServerErrorHandler';

const sandbox = withSandbox();
const draw = (store: AppStore, overlay: ReactNode) => render(<Provider store={store}>{overlay}</Provider>);
/**
 * Also checks that just one dialog is open, because `getByRole` throws if it finds none or
 * several.
 */
const close = () => fireEvent.press(screen.getByRole('button', { name: 'OK' }));

test.each([
  [500, []],
  [502, ['Ups! Parece que hay un problema en nuestros servidores']],
  [419, ['La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.']],
])(
  'a response with the status %i opens the right dialog, and the caller gets the status too',
  async (status, messages) => {
    draw(configureStore(), <ServerErrorHandler />);
    // Lets the first network report arrive. Until then the internet counts as unreachable and a
    // 502 would open nothing.
    await act(async () => undefined);
    await sandbox.answer('/api/es_ar/sizes', { status, body: {} });
    const fail = () => act(async () => (await ask(() => ApiClient.get('/sizes'))).meta?.status);
    // Fails twice on purpose: the same dialog must show once, and one press on OK must be enough
    // to close it.
    expect([await fail(), await fail()]).toEqual([status, status]);

    expect(
      screen.queryAllByText(/ups! parece|bloqueó/i).map(({ props }) => props.children as string),
    ).toEqual(messages);
    if (messages.length) close();
    expect(screen.queryByText('OK')).toBeNull();
  },
);

test('the generic dialog shows the newest error text', () => {
  const store = configureStore();
  store.dispatch(showFailure({ meta: { message: 'Product is not live' } }));
  draw(store, <GenericErrorModal />);
  expect(screen.getByText('El producto ya esta vendido')).toBeOnTheScreen();
  act(() => void store.dispatch(showFailure({ meta: { message: 'Price must be int' } })));
  // A failure without a message must not wipe the text of the one before it, so the price error is
  // still expected.
  act(() => void store.dispatch(showFailure({ meta: {} })));
  expect(screen.getByText('El precio debe ser entero')).toBeOnTheScreen();
  close();
  expect(screen.queryByText('OK')).toBeNull();
  // Closing must also reset the error in the store, not just hide the dialog.
  expect(store.getState().auth).toMatchObject({ withError: false, error: null });
});

test('a page that throws while rendering is replaced by the error page, which opens the request form', async () => {
  // React logs errors thrown while rendering, which would clutter the output of a passing test.
  jest.spyOn(console, 'error').mockImplementation();
  let broken = true;
  const Home = () => {
    if (broken) throw new Error('no price');
    return null;
  };
  const NewRequest = () => null;
  const Stack = createNativeStackNavigator();
  render(
    <ErrorBoundary onPress={() => undefined}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="NewRequest" component={NewRequest} />
        </Stack.Navigator>
      </NavigationContainer>
    </ErrorBoundary>,
  );
  // The page must be able to render before the press, because the error page gives way to the
  // navigation again, with `Home` as its first screen.
  broken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Reportar Problema' }));
  // The container has to mount anew before it can navigate, so the route may change only some time
  // after the press.
  await waitFor(() => expect(currentRoute()?.name).toBe('NewRequest'));
});
