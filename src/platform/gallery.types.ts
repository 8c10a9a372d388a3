import type { PickedFile } from './file.types';
import type { Size } from './photo.types';

/** A photo or a video, as it was taken. */
export interface PickedPhoto extends PickedFile, Size {
  /** In bytes. */
  size: number;
}

export interface Gallery {
  /** `limit` 0 is as many as the user likes. Not every phone keeps to another limit. None: she chose nothing. */
  choose(limit: number, videos: boolean): Promise<PickedPhoto[]>;
  /** Nothing when she left the camera without a photo. `keep` puts it among her own photos too. */
  take(keep: boolean): Promise<PickedPhoto | undefined>;
}
