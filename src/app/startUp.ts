import { AppState } from 'react-native';
import { createLinkRouter } from '../links/router';
import { captureCampaign } from '../links/campaign';
import { startAfresh } from '../navigation/closing';
import { currentRoute, navigate, navigationRef } from '../navigation/navigation';
import { placeToReturn } from '../navigation/openPages';
import { devToolClient } from '../platform/devTool';
import { firstMoment } from '../platform/firstMoment';
import { onceUncovered } from '../platform/modalTurn';
import { push } from '../platform/push';
import { splash } from '../platform/splash';
import { browserTabs } from '../platform/tabs';
import { logout } from '../state/auth/logout';
import { signInFirst } from '../state/auth/signInFirst';
import { attributionStartup } from '../state/core/marketing/attribution';
import { session } from '../state/core/session';
import { requestPushPermissions, updatePushToken } from '../state/push/creators';
import { showToast } from '../state/settings/slice';
import { followAll, holdAll } from './incomingLinks';
import { loadLaterScreens } from './navigators/componentOf';
import store, { persistor } from './store';

let open = () => {};
/** Resolves when the stored state is restored and the navigators are ready, so that links can open pages. */
let pagesReady: Promise<void>;
const waitForPages = () => {
  pagesReady = new Promise((resolve) => {
    open = resolve;
  });
};
waitForPages();
export const pagesAreReady = () => {
  open();
  splash.hide();
};

const router = createLinkRouter(store);

function follow(address: string) {
  void store.dispatch(captureCampaign(address));
  onceUncovered(() => router.navigate(address));
}

/** If the user has signed in or out in another browser tab, does the same in this one. */
async function followTab() {
  const session = await persistor.follow();
  if (session === 'ended') startAfresh();
  // Closes the sign-in pages.
  if (session) navigate('App');
}

let openPage: string | undefined;
function pageChanged() {
  const page = currentRoute()?.key;
  if (page !== openPage) firstMoment.begin();
  openPage = page;
}

/**
 * Called when the pages mount. Listens to links, push messages, other browser tabs and the end of the session.
 * Returns the function that stops it.
 */
export function startUp(): () => void {
  devToolClient.clear();
  session.end = () => () =>
    onceUncovered(() => {
      const page = placeToReturn();
      const { user } = store.getState().auth;
      store.dispatch(logout(user ?? undefined));
      // Closes the sign-in pages.
      navigate('App');
      if (page) store.dispatch(signInFirst({ ...page, user }));
      // One without a response may be published.
      const waits = store.getState().left?.uploads.some(({ state }) => state === 'failed');
      const message = `Tu sesión venció. Ingresá de nuevo.${waits ? ' Tu producto te espera.' : ''}`;
      store.dispatch(showToast({ message, type: 'warning', duration: 6000 }));
    });
  // Save the state as soon as the app is in the background, because the system may end it there at any time.
  const hidden = AppState.addEventListener('change', (now) => now !== 'active' && void persistor.flush());
  const stops = [
    () => hidden.remove(),
    navigationRef.addListener('state', pageChanged),
    browserTabs.onChange(() => void followTab()),
    push.onToken((token) => void pagesReady.then(() => store.dispatch(updatePushToken(token)))),
    attributionStartup(),
  ];
  void pagesReady.then(() => {
    loadLaterScreens().catch(() => undefined);
    void store.dispatch(requestPushPermissions());
    followAll(follow);
  });
  return () => {
    stops.forEach((stop) => stop());
    // Android may close the window while JavaScript keeps running. Then links wait until the pages of a new
    // window are ready.
    waitForPages();
    holdAll();
  };
}
