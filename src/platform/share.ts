import { Platform } from 'react-native';
import { devToolClient } from './devTool';
import type { Share } from './share.types';
import { openShareSheet } from './shareSheet';

export const share: Share = async (title, link) => {
  try {
    // Android shares only `message`, iOS has a field of its own for the link.
    await openShareSheet(Platform.OS === 'ios' ? { title, url: link } : { title, message: link });
  } catch (error) {
    devToolClient.error('not shared:', error);
  }
};
