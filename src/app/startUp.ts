import { createLinkRouter } from '../links/router';
import { captureCampaign } from '../links/campaign';
import { navigate } from '../navigation/navigation';
import { devToolClient } from '../platform/devTool';
import { links } from '../platform/links';
import { push } from '../platform/push';
import { splash } from '../platform/splash';
import { logout } from '../state/auth/logout';
import { attributionStartup } from '../state/core/marketing/attribution';
import { session } from '../state/core/session';
import { requestPushPermissions, updatePushToken } from '../state/push/creators';
import { loadLaterScreens } from './navigators/componentOf';
import store from './store';

let open = () => {};
/** The kept state is back and there are pages to lead to. What arrives earlier waits for it. */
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

/** Follows a link, or the one in a message that the user opened. */
function arrive(address: string | undefined) {
  if (!address) return;
  void pagesReady.then(() => {
    void store.dispatch(captureCampaign(address));
    router.navigate(address);
  });
}

/** Once, when the app is mounted: listens to what comes from outside. Answers how to stop. */
export function startUp(): () => void {
  devToolClient.clear();
  session.end = () => () => {
    store.dispatch(logout());
    navigate('Home');
  };
  const stops = [
    push.onOpened(arrive),
    push.onToken((token) => void pagesReady.then(() => store.dispatch(updatePushToken(token)))),
    links.onLink(arrive),
    attributionStartup(),
  ];
  void pagesReady.then(() => {
    loadLaterScreens().catch(() => undefined);
    void push.launchedBy().then(arrive);
    void store.dispatch(requestPushPermissions());
    void links.launchLink().then(arrive);
  });
  return () => {
    stops.forEach((stop) => stop());
    // Android may take the window away and keep the program: the next window's pages come later.
    waitForPages();
  };
}
