import { gallery } from './gallery';
import type { PickedPhoto } from './gallery.types';
import type { Size } from './photo.types';
import { fitPhoto } from './photoWork';

interface Wishes {
  /**
   * The photo is scaled down to this size, which also removes the data that the camera added, such as the
   * place.
   */
  within?: Partial<Size>;
  /** The quality of the scaled photo, up to 100. */
  quality?: number;
}

async function asWished(picked: PickedPhoto, { within, quality = 100 }: Wishes): Promise<PickedPhoto> {
  if (!within || !picked.type.startsWith('image/')) return picked;
  const saved = await fitPhoto(picked.uri, within, quality);
  return { ...saved, name: `${picked.name.replace(/\.\w+$/, '')}.jpg` };
}

/**
 * Lets the user choose up to `limit` of her photos; 0 means no limit, and some phones ignore other limits than 1. In a
 * browser this works only just after the user has pressed something.
 */
export async function pickPhotos({
  limit = 1,
  videos = false,
  ...wishes
}: Wishes & { limit?: number; videos?: boolean } = {}): Promise<PickedPhoto[]> {
  const picked = await gallery.choose(limit, videos);
  return Promise.all(picked.map((each) => asWished(each, wishes)));
}

/**
 * Resolves to undefined when the user closed the camera without a photo. `keep` also saves the photo in her
 * gallery, if she allows it.
 */
export async function takePhoto({ keep = false, ...wishes }: Wishes & { keep?: boolean } = {}): Promise<
  PickedPhoto | undefined
> {
  const taken = await gallery.take(keep);
  return taken && asWished(taken, wishes);
}
