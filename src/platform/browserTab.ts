import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import type { BrowserTab } from './browserTab.types';

export const openBrowserTab: BrowserTab['openBrowserTab'] = async (address) => {
  try {
    await openBrowserAsync(address);
  } catch {
    await Linking.openURL(address);
  }
};

// Android has no such call: there the link that leads back to the app takes the tab away.
export const closeBrowserTab: BrowserTab['closeBrowserTab'] = () => {
  Promise.resolve(dismissBrowser()).catch(() => undefined);
};
