import { act, waitFor } from '@testing-library/react-native';
import store from '../app/store';
import { forgetUnsent } from '../blocks/sending/unsent';
import { logoutDone, logoutRequested } from '../state/auth/signInFamilies';
import { rootSlices } from '../state/store';
import { withSandbox } from './sandbox';
import { signIn } from './signIn';

/** Hides React's warnings about updates outside of `act`, because responses of the sandbox arrive at any time. */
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

/** The types of all actions since the test began. */
let heard: string[] = [];
/** A sign-out leaves payments without an answer in the store, but the next test has another server. */
const testEnded = { type: 'TEST::ENDED' };
store.replaceReducer((state, action) => {
  heard.push(action.type);
  return rootSlices(action === testEnded ? undefined : state, action);
});

/** The app's store, and a new sandbox for each test. At first nobody is signed in. */
export function withServer() {
  const sandbox = withSandbox();
  allowAnswersAtAnyTime();
  beforeEach(() => {
    heard = [];
  });
  afterEach(() => {
    act(() => {
      forgetUnsent();
      store.dispatch(logoutRequested());
      store.dispatch(logoutDone());
      store.dispatch(testEnded);
    });
  });
  return {
    sandbox,
    store,
    /** Signs in the account with this key. */
    enter: (key?: string) => act(async () => void (await signIn(store, sandbox, key))),
    /** Waits until this action was dispatched. Use it before you check that nothing follows from it. */
    comes: ({ type }: { type: string }) => waitFor(() => expect(heard).toContain(type)),
    /**
     * The bodies of all requests whose path contains this text, the oldest first. Null for a request without a body,
     * because for `toEqual` a list of undefined is as good as an empty one.
     */
    sent: async (path: string) => (await sandbox.requests(path)).map(({ body }) => body ?? null),
    /** The PIN in the newest e-mail or text message. */
    lastPin: async () => ((await sandbox.control('GET', '/outbox')) as [{ pin: string }])[0].pin,
  };
}
