import { openPhoto } from './photo';
import type { Cut, OpenPhoto, SavedPhoto, Size } from './photo.types';

let last: Promise<unknown> = Promise.resolve();

/**
 * Opens a photo for `work` and closes it afterwards. Only one photo is open at a time, because a cheap phone
 * has too little memory for several.
 */
export function withPhoto<T>(uri: string, work: (photo: OpenPhoto) => Promise<T>): Promise<T> {
  const next = last.then(async () => {
    const photo = await openPhoto(uri);
    return work(photo).finally(photo.close);
  });
  last = next.catch(() => undefined);
  return next;
}

/** How large a photo is, when it is held upright. */
export const photoSize = (uri: string): Promise<Size> =>
  withPhoto(uri, async ({ width, height }) => ({ width, height }));

/** Saves a part of a photo, at its own size or at another. */
export const cutPhoto = (uri: string, cut: Cut, size: Size = cut): Promise<SavedPhoto> =>
  withPhoto(uri, (photo) => photo.save(cut, { width: size.width, height: size.height }, 90));

/** Saves a photo, scaled down if it is larger than `room`. The quality goes up to 100. */
export const fitPhoto = (uri: string, room: Partial<Size>, quality: number): Promise<SavedPhoto> =>
  withPhoto(uri, (photo) => {
    const { width, height } = photo;
    const scale = Math.min(1, (room.width ?? Infinity) / width, (room.height ?? Infinity) / height);
    const size = { width: Math.round(width * scale) || 1, height: Math.round(height * scale) || 1 };
    return photo.save({ x: 0, y: 0, width, height }, size, quality);
  });
