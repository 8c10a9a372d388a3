import type { PickedFile } from './file.types';
import type { Size } from './photo.types';

/** A photo or a video that the user has chosen or taken. */
export interface PickedPhoto extends PickedFile, Size {
  /** In bytes. */
  size: number;
}

export interface Gallery {
  /**
   * Lets the user choose up to `limit` photos; 0 means no limit, and some phones ignore other limits than 1.
   * Resolves to an empty list when she chose nothing.
   */
  choose(limit: number, videos: boolean): Promise<PickedPhoto[]>;
  /**
   * Resolves to undefined when the user closed the camera without a photo. `keep` also saves the photo in her
   * gallery.
   */
  take(keep: boolean): Promise<PickedPhoto | undefined>;
}
