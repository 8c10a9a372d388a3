import { AppState } from 'react-native';
import { createLinkRouter } from '../links/router';
import { captureCampaign } from '../links/campaign';
import { currentRoute, navigate, navigationRef } from '../navigation/navigation';
import { devToolClient } from '../platform/devTool';
import { firstMoment } from '../platform/firstMoment';
import { onceUncovered } from '../platform/modalTurn';
import { push } from '../platform/push';
import { splash } from '../platform/splash';
import { tabs } from '../platform/tabs';
import { logout } from '../state/auth/logout';
import { attributionStartup } from '../state/core/marketing/attribution';
import { session } from '../state/core/session';
import { requestPushPermissions, updatePushToken } from '../state/push/creators';
import { showToast } from '../state/settings/slice';
import { followAll, holdAll } from './arrivals';
import { loadLaterScreens } from './navigators/componentOf';
import store, { persistor } from './store';

let open = () => {};
/** The kept state is back and there are pages to lead to. */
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

/** Somebody signed in or out in another tab of the browser. */
async function followTab() {
  const session = await persistor.follow();
  if (session === 'ended') navigate('Home');
  // The pages of the sign-in have nothing left to do.
  if (session === 'begun') navigate('App');
}

let openPage: string | undefined;
function pageChanged() {
  const page = currentRoute()?.key;
  if (page !== openPage) firstMoment.begin();
  openPage = page;
}

/** Once, when the pages are mounted: listens to what comes from outside. Answers how to stop. */
export function startUp(): () => void {
  devToolClient.clear();
  session.end = () => () =>
    onceUncovered(() => {
      store.dispatch(logout());
      navigate('Home');
      const message = 'Tu sesión terminó. Ingresá de nuevo.';
      store.dispatch(showToast({ message, type: 'warning', duration: 6000 }));
    });
  // From here on the system may end the app without a word.
  const hidden = AppState.addEventListener('change', (now) => now !== 'active' && void persistor.flush());
  const stops = [
    () => hidden.remove(),
    navigationRef.addListener('state', pageChanged),
    tabs.onChange(() => void followTab()),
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
    // Android may take the window away and keep the program: the next window's pages come later.
    waitForPages();
    holdAll();
  };
}
