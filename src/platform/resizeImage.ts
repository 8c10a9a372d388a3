import type { OpenPhoto, Size } from './photo.types';
import { fitPhoto, withPhoto } from './photoWork';

/** What the catalogue shows: upright, four to five. */
export const CATALOGUE = { width: 800, height: 1000 };
/** Photos that take this many bytes lose some of their quality. */
const HEAVY = 1_000_000;
/** Of so many pixels each photo does, and nobody waits for it to be weighed. */
const LARGE = 4_000_000;

const isHeavy = async (photo: OpenPhoto) =>
  photo.width * photo.height >= LARGE || (await photo.weigh()) >= HEAVY;

interface EditedPhoto extends Partial<Size> {
  uri?: string;
  original?: string;
  /** The newest form of the photo, where it was changed. */
  edited?: string | null;
}

/** The largest part of the catalogue's shape, in the middle of the photo. */
function middle({ width, height }: Size) {
  const shape = CATALOGUE.width / CATALOGUE.height;
  const part = width < height * shape ? { width, height: width / shape } : { width: height * shape, height };
  const cut = { width: Math.round(part.width), height: Math.round(part.height) };
  return { ...cut, x: Math.round((width - cut.width) / 2), y: Math.round((height - cut.height) / 2) };
}

/** Makes a photo ready for a product: `edited` is then the file to send. None is enlarged. */
export const resizeImage = <Photo extends EditedPhoto>(
  image: Photo,
  quality = 50,
): Promise<Photo & Size & { edited: string }> =>
  withPhoto(image.edited || image.uri || image.original || '', async (photo) => {
    const cut = middle(photo);
    const size = cut.width > CATALOGUE.width ? CATALOGUE : { width: cut.width, height: cut.height };
    const saved = await photo.save(cut, size, (await isHeavy(photo)) ? quality : 100);
    return { ...image, edited: saved.uri, width: saved.width, height: saved.height };
  });

/** No screen shows a profile picture larger. */
const PROFILE = 1600;

/** For profile pictures whose file is large. */
export const imageCompressor = {
  /** Answers with a smaller file of at most this size. The quality goes up to 1. */
  createCustomCompressedImage: (path: string, width: number, height: number, quality: number) =>
    fitPhoto(
      path,
      { width: Math.min(width, PROFILE), height: Math.min(height, PROFILE) },
      Math.round(quality * 100),
    ),
};
