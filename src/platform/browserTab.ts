import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import type { BrowserTab, TabEnd } from './browserTab.types';
import { inTurn } from './modalTurn';

/** The app is in front again. A link that led there has arrived just before. */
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
    // Android answers as soon as the tab is there, and says nothing when it is gone.
    if (type !== WebBrowserResultType.OPENED) {
      return type === WebBrowserResultType.CANCEL ? 'left' : 'returned';
    }
  } catch {
    await Linking.openURL(address);
  }
  return untilBack();
};

// Android has no such call: there the link that leads back to the app takes the tab away.
export const closeBrowserTab: BrowserTab['closeBrowserTab'] = () => {
  Promise.resolve(dismissBrowser()).catch(() => undefined);
};
