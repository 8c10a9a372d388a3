import { gallery } from './gallery';
import type { PickedPhoto } from './gallery.types';
import type { Size } from './photo.types';
import { fitPhoto } from './photoWork';

interface Wishes {
  /** The photo is made to fit into it, and loses the data that the camera added. */
  within?: Partial<Size>;
  /** Of the smaller photo, up to 100. */
  quality?: number;
}

async function asWished(picked: PickedPhoto, { within, quality = 100 }: Wishes): Promise<PickedPhoto> {
  if (!within || !picked.type.startsWith('image/')) return picked;
  const saved = await fitPhoto(picked.uri, within, quality);
  return { ...saved, name: `${picked.name.replace(/\.\w+$/, '')}.jpg` };
}

/**
 * Lets the user choose from her photos: one, up to `limit`, or with 0 as many as she likes. Not every phone keeps to
 * another limit than one. A browser opens its window for this only just after a press.
 */
export async function pickPhotos({
  limit = 1,
  videos = false,
  ...wishes
}: Wishes & { limit?: number; videos?: boolean } = {}): Promise<PickedPhoto[]> {
  const picked = await gallery.choose(limit, videos);
  return Promise.all(picked.map((each) => asWished(each, wishes)));
}

/** Nothing when she left the camera without a photo. `keep` puts it among her own photos too, where the app may. */
export async function takePhoto({ keep = false, ...wishes }: Wishes & { keep?: boolean } = {}): Promise<
  PickedPhoto | undefined
> {
  const taken = await gallery.take(keep);
  return taken && asWished(taken, wishes);
}
