import type { OpenPhoto, Size } from './photo.types';
import { fitPhoto, withPhoto } from './photoWork';

/** The size of photos in the catalogue, in pixels. */
export const CATALOGUE = { width: 800, height: 1000 };
/** Photos that take this many bytes lose some of their quality. */
const HEAVY = 1_000_000;
/** A photo with this many pixels counts as heavy without being weighed, because weighing it takes long. */
const LARGE = 4_000_000;

const isHeavy = async (photo: OpenPhoto) =>
  photo.width * photo.height >= LARGE || (await photo.weigh()) >= HEAVY;

interface EditedPhoto extends Partial<Size> {
  uri?: string;
  original?: string;
  /** The file with the user's last changes, if she has edited the photo. */
  edited?: string | null;
}

/** The largest part in the middle of the photo that has the proportions of the catalogue. */
function middle({ width, height }: Size) {
  const shape = CATALOGUE.width / CATALOGUE.height;
  const part = width < height * shape ? { width, height: width / shape } : { width: height * shape, height };
  const cut = { width: Math.round(part.width), height: Math.round(part.height) };
  return { ...cut, x: Math.round((width - cut.width) / 2), y: Math.round((height - cut.height) / 2) };
}

/**
 * Cuts a photo of a product to the proportions of the catalogue and scales it down if it is too large. In the
 * result, `edited` is the file to upload.
 */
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

/** No screen shows a profile picture larger than this, in pixels. */
const PROFILE = 1600;

/** For profile pictures whose file is large. */
export const imageCompressor = {
  /** Resolves to a new file of at most this size. The quality goes up to 1. */
  createCustomCompressedImage: (path: string, width: number, height: number, quality: number) =>
    fitPhoto(
      path,
      { width: Math.min(width, PROFILE), height: Math.min(height, PROFILE) },
      Math.round(quality * 100),
    ),
};
