import { Linking } from 'react-native';
import { devToolClient } from './devTool';
import type { OpenUrl } from './openUrl.types';

// Whether it can is not asked first: phones say no for mail, calls and messengers, unless the app has named each of them.
export const openUrl: OpenUrl = async (url) => {
  try {
    await Linking.openURL(url);
  } catch (error) {
    devToolClient.error('not opened:', error);
  }
};
