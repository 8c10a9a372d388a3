import { AppState, Platform } from 'react-native';
import type { Attribution } from './attribution.types';
import { devToolClient } from './devTool';
import { firstScreen } from './splash';

type Library = typeof import('react-native-adjust');

/** Resolves to null while the service is off. */
let running: Promise<Library | null> = Promise.resolve(null);

async function load(appToken: string): Promise<Library | null> {
  await firstScreen;
  try {
    const library = await import('react-native-adjust');
    const config = new library.AdjustConfig(appToken, library.AdjustConfig.EnvironmentProduction);
    // The library logs what it sends, including users' e-mail addresses: a release build logs only warnings.
    config.setLogLevel(library.AdjustConfig[__DEV__ ? 'LogLevelVerbose' : 'LogLevelWarn']);
    library.Adjust.initSdk(config);
    return library;
  } catch (error) {
    devToolClient.error('attribution not started:', error);
    return null;
  }
}

/** Does nothing while the service is off. */
const run = (work: (library: Library) => void) =>
  void running
    .then((library) => library && work(library))
    .catch((error: unknown) => devToolClient.error('attribution:', error));

/**
 * Asks the library for one of its ids. Resolves to null while the service is off, and rejects when the library
 * has no id yet.
 */
async function ask(
  kind: string,
  question: (adjust: Library['Adjust'], answer: (id: string | null) => void) => void,
): Promise<string | null> {
  const library = await running;
  if (!library) return null;
  const id = await new Promise<string | null>((resolve) => question(library.Adjust, resolve));
  if (!id) throw new Error(`no ${kind}`);
  return id;
}

const askForTracking = () =>
  run(({ Adjust }) =>
    Adjust.requestAppTrackingAuthorization((answer) => console.log('APP_TRACKING_TRANSPARENCY e', answer)),
  );

export const attribution: Attribution = {
  start: (appToken) => {
    if (!appToken) return () => undefined;
    running = load(appToken);
    const watch =
      Platform.OS === 'ios' &&
      AppState.addEventListener('change', (state) => state === 'active' && askForTracking());
    return () => {
      run(({ Adjust }) => Adjust.componentWillUnmount());
      if (watch) watch.remove();
    };
  },
  send: ({ token, parameters, transactionId }) =>
    run(({ Adjust, AdjustEvent }) => {
      const event = new AdjustEvent(token);
      Object.entries(parameters).forEach(([name, value]) => event.addPartnerParameter(name, value));
      if (transactionId) event.setTransactionId(transactionId);
      Adjust.trackEvent(event);
    }),
  id: () => ask('adid', (adjust, answer) => adjust.getAdidWithTimeout(1000, answer)),
  idfa: async () => (Platform.OS === 'ios' ? ask('idfa', (adjust, answer) => adjust.getIdfa(answer)) : null),
  googleAdId: async () =>
    Platform.OS === 'android'
      ? ask('google gpsadid', (adjust, answer) => adjust.getGoogleAdId(answer))
      : null,
};
