/*
 * Decodes a photo once and keeps the image in memory, so that `save` and `weigh` can work on it
 * repeatedly until `close` releases it. `save` crops, shrinks and then encodes to JPEG files, and
 * its result describes the file that `encodeLight` settles on.
 */
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { encodeLight } from './lightPhoto';
import type { OpenPhotoFile } from './photo.types';

/** Infinity if it isn't known. */
const bytesOf = (uri: string) => (uri.startsWith('file:') && new File(uri).size) || Infinity;

export const openPhoto: OpenPhotoFile = async (uri) => {
  const reading = ImageManipulator.manipulate(uri);
  const image = await reading.renderAsync();
  reading.release();

  return {
    width: image.width,
    height: image.height,
    save: async ({ x, y, width, height }, size, quality) => {
      const work = ImageManipulator.manipulate(image).crop({ originX: x, originY: y, width, height });
      // In steps of one half: if Android shrinks a photo a lot at once, it skips pixels, which spoils the
      // pattern of a fabric.
      for (let half = Math.round(width / 2); half > size.width; half = Math.round(half / 2)) {
        // For a cut 4000 pixels wide and a target of 800, this resizes to 2000 and 1000. The next
        // half, 500, ends the loop, and the last resize goes to exactly 800.
        work.resize({ width: half });
      }
      const drawn = await work.resize(size).renderAsync();
      const file = await encodeLight(
        bytesOf(uri),
        quality,
        async (now) => {
          // The library takes the quality from 0 to 1, so 90 becomes 0.9.
          const saved = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: now / 100 });
          return { uri: saved.uri, size: new File(saved.uri).size ?? 0 };
        },
        (heavy) => new File(heavy.uri).delete(),
      );
      work.release();
      drawn.release();
      return { ...file, ...size, type: 'image/jpeg' };
    },
    weigh: async () => {
      // The size is known only once a file is written, so a temporary one is made, measured and
      // deleted.
      const file = new File((await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 })).uri);
      const bytes = file.size ?? 0;
      file.delete();
      return bytes;
    },
    close: () => image.release(),
  };
};
