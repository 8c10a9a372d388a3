/*
 * Decodes a photo into a bitmap that stays in memory until `close`. `save` and `weigh` both draw
 * on a new canvas and encode it as a JPEG, which leaves out the data of the original file.
 */
import { encodeLight } from './lightPhoto';
import type { Cut, OpenPhotoFile, Size } from './photo.types';

export const openPhoto: OpenPhotoFile = async (uri) => {
  const file = await (await fetch(uri)).blob();
  const image = await createImageBitmap(file);
  const { width, height } = image;

  /** Returns the function that encodes the drawn part. */
  const draw = (cut: Cut, size: Size) => {
    const canvas = Object.assign(document.createElement('canvas'), size);
    const context = canvas.getContext('2d')!;
    context.imageSmoothingQuality = 'high';
    // JPEG has no transparency: without a background, transparent parts would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, size.width, size.height);
    context.drawImage(image, cut.x, cut.y, cut.width, cut.height, 0, 0, size.width, size.height);
    // The drawing is done once, outside this function, so the same canvas can be encoded again at
    // another quality.
    return (quality: number) =>
      new Promise<Blob>((resolve, reject) => {
        // `toBlob` reports a failure by passing null, for example for a canvas that is too large.
        // Without the check, callers would get null as their photo.
        canvas.toBlob(
          (drawn) => (drawn ? resolve(drawn) : reject(new Error('the photo could not be drawn'))),
          'image/jpeg',
          quality / 100,
        );
      });
  };

  return {
    width,
    height,
    save: async (cut, size, quality) => {
      const drawn = await encodeLight(file.size, quality, draw(cut, size));
      return { uri: URL.createObjectURL(drawn), ...size, type: 'image/jpeg', size: drawn.size };
    },
    weigh: async () => (await draw({ x: 0, y: 0, width, height }, { width, height })(100)).size,
    close: () => image.close(),
  };
};
