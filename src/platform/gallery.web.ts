import { chooseFiles } from './chooseFiles.web';
import type { Gallery, PickedPhoto } from './gallery.types';
import { openPhoto } from './photo.web';

async function asPicked(file: File): Promise<PickedPhoto> {
  const { name, type, size } = file;
  const uri = URL.createObjectURL(file);
  if (!type.startsWith('image/')) return { uri, name, type, size, width: 0, height: 0 };
  const { width, height, close } = await openPhoto(uri);
  close();
  return { uri, name, type, size, width, height };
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
