import { Linking } from 'react-native';
import { devToolClient } from './devTool';
import type { OpenUrl } from './openUrl.types';

// Without a check by `canOpenURL`: for mail, calls and messengers it says no, unless the app's manifest lists
// each of them.
export const openUrl: OpenUrl = async (url) => {
  try {
    await Linking.openURL(url);
  } catch (error) {
    devToolClient.error('not opened:', error);
  }
};
