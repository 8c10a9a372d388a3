import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { OpenPhotoFile } from './photo.types';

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
        work.resize({ width: half });
      }
      const drawn = await work.resize(size).renderAsync();
      const saved = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100 });
      work.release();
      drawn.release();
      return { uri: saved.uri, ...size, type: 'image/jpeg', size: new File(saved.uri).size ?? 0 };
    },
    weigh: async () => {
      const file = new File((await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 })).uri);
      const bytes = file.size ?? 0;
      file.delete();
      return bytes;
    },
    close: () => image.release(),
  };
};
