import { chooseFiles } from './chooseFiles.web';
import type { Gallery, PickedPhoto } from './gallery.types';
import type { Size } from './photo.types';

/**
 * The size of a photo held upright. It is read from an `Image` that isn't shown, because the browser doesn't decode
 * such a photo: a cheap phone has too little memory for several decoded photos.
 */
const sizeOf = (uri: string): Promise<Size> =>
  new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight });
    image.onerror = () => reject(new Error('the file is no photo'));
    image.src = uri;
  });

async function asPicked(file: File): Promise<PickedPhoto> {
  const { name, type, size } = file;
  const uri = URL.createObjectURL(file);
  const isPhoto = type.startsWith('image/');
  return { uri, name, type, size, ...(isPhoto ? await sizeOf(uri) : { width: 0, height: 0 }) };
}

export const gallery: Gallery = {
  choose: async (limit, videos) => {
    const accept = videos ? 'image/*,video/*' : 'image/*';
    return Promise.all((await chooseFiles({ accept, multiple: limit !== 1 })).map(asPicked));
  },
  take: async () => {
    const [file] = await chooseFiles({ accept: 'image/*', camera: true });
    return file && asPicked(file);
  },
};
