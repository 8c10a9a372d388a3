import { Linking } from 'react-native';
import type { OpenUrl } from './openUrl.types';

export const openUrl: OpenUrl = async (url) => {
  try {
    if (await Linking.canOpenURL(url)) void Linking.openURL(url).catch(() => undefined);
  } catch {
    // iOS refuses even the question for some addresses.
  }
};
