import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import type { Copies } from './copies.types';
import { devToolClient } from './devTool';

/** Where the libraries for photos and documents leave their copies. */
const folders = ['ImagePicker', 'ImageManipulator', 'DocumentPicker'];

export const copies: Copies = {
  clear: async () => {
    for (const entry of Paths.cache.list()) {
      // Other folders belong to the system, which may be writing there at this moment.
      if (!(entry instanceof File) && !folders.includes(entry.name)) continue;
      try {
        entry.delete();
      } catch (error) {
        // Go on with the other files.
        devToolClient.error('copy not deleted:', error);
      }
    }
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
