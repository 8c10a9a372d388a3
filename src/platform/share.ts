import { Platform, Share as system } from 'react-native';
import { devToolClient } from './devTool';
import type { Share } from './share.types';

export const share: Share = async (title, link) => {
  try {
    // Android sends only the message.
    await system.share(Platform.OS === 'ios' ? { title, url: link } : { title, message: link }, {
      dialogTitle: title,
    });
  } catch (error) {
    devToolClient.error('not shared:', error);
  }
};
