import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppRoot } from '../app/AppRoot';
import { loadLaterScreens } from '../app/navigators/componentOf';
import store from '../app/store';
import { currentRoute, navigate } from '../navigation/navigation';
import type { SignInRoutes } from '../navigation/signIn';
import { logoutDone, logoutRequested } from '../state/auth/signInFamilies';
import { withSandbox } from './sandbox';

// Only a test that fails waits that long.
configure({ asyncUtilTimeout: 5000 });

/** Answers of the sandbox arrive when they do, not inside an `act`. */
function allowAnswersAtAnyTime() {
  const { error } = console;
  beforeAll(() => {
    console.error = (...said: unknown[]) => {
      if (!String(said[0]).includes('not wrapped in act')) error(...said);
    };
  });
  afterAll(() => {
    console.error = error;
  });
}

/** On a machine that has never run the tests all code is translated first. */
const READING = 180_000;

/** The app reads the code of its pages when it needs them: no test waits for that. */
async function readPages() {
  await import('../app/Main');
  const pages = await loadLaterScreens();
  for (const read of Object.values(pages)) read();
}

interface AppOptions {
  /** For tests of the first page. For all others it is empty: it takes longer to draw than what they try. */
  withHome?: boolean;
}

/** The whole app, open at its first page, in front of a sandbox of its own for each test of the file. */
export function withApp({ withHome = false }: AppOptions = {}) {
  const sandbox = withSandbox();
  allowAnswersAtAnyTime();
  beforeAll(readPages, READING);
  beforeEach(async () => {
    for (const path of withHome ? [] : ['/home', '/homes/*/user']) {
      await sandbox.control('POST', '/rules', { path, body: [] });
    }
    render(<AppRoot />);
    await screen.findByRole('button', { name: /Comprar/ });
  });
  afterEach(() => {
    act(() => {
      store.dispatch(logoutRequested());
      store.dispatch(logoutDone());
    });
  });
  /** What was sent to addresses that hold this text, the oldest first. */
  const sent = async (path: string) => {
    const requests = (await sandbox.control('GET', '/requests')) as { path: string; body?: unknown }[];
    return requests.filter((request) => request.path.includes(path)).map(({ body }) => body);
  };
  /** The PIN in the newest message. */
  const lastPin = async () => ((await sandbox.control('GET', '/outbox')) as [{ pin: string }])[0].pin;
  return { sandbox, store, sent, lastPin };
}

export const openSignIn = <Name extends keyof SignInRoutes>(name: Name, params?: SignInRoutes[Name]) =>
  act(async () => navigate('Auth', { screen: name, params } as Parameters<typeof navigate<'Auth'>>[1]));

export const arrivesAt = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
export const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
export const type = (label: string | RegExp, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
