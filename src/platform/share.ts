import { Platform, Share as system } from 'react-native';
import { devToolClient } from './devTool';
import { inTurn } from './modalTurn';
import type { Share } from './share.types';

export const share: Share = async (title, link) => {
  try {
    // Android shares only `message`, iOS has a field of its own for the link.
    const content = Platform.OS === 'ios' ? { title, url: link } : { title, message: link };
    await inTurn(() => system.share(content, { dialogTitle: title }));
  } catch (error) {
    devToolClient.error('not shared:', error);
  }
};
