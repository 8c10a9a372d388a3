import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import type { BrowserTab, TabEnd } from './browserTab.types';
import { inTurn } from './modalTurn';

/** Resolves when the app is in the foreground again. If a link led back to it, the `url` event came just before. */
const untilBack = () =>
  new Promise<TabEnd>((resolve) => {
    let end: TabEnd = 'left';
    const link = Linking.addEventListener('url', () => (end = 'returned'));
    const state = AppState.addEventListener('change', (now) => {
      if (now !== 'active') return;
      link.remove();
      state.remove();
      resolve(end);
    });
  });

export const openBrowserTab: BrowserTab['openBrowserTab'] = async (address, color) => {
  try {
    const { type } = await inTurn(() =>
      openBrowserAsync(address, { toolbarColor: color, secondaryToolbarColor: color }),
    );
    // Android resolves with OPENED as soon as the tab is open, and doesn't tell when the tab is closed.
    if (type !== WebBrowserResultType.OPENED) {
      return type === WebBrowserResultType.CANCEL ? 'left' : 'returned';
    }
  } catch {
    await Linking.openURL(address);
  }
  return untilBack();
};

// `dismissBrowser` does nothing on Android. There the tab is closed when any link opens the app, but not when a push
// message does: then it stays among the recent apps.
export const closeBrowserTab: BrowserTab['closeBrowserTab'] = () => {
  Promise.resolve(dismissBrowser()).catch(() => undefined);
};
