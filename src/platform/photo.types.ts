/** In pixels. */
export interface Size {
  width: number;
  height: number;
}

/** A part of a photo, in the photo's own pixels. */
export interface Cut extends Size {
  x: number;
  y: number;
}

/** A JPEG without the data that a camera adds, such as the place. */
export interface SavedPhoto extends Size {
  uri: string;
  type: 'image/jpeg';
  /** In bytes. */
  size: number;
}

export interface OpenPhoto extends Size {
  /**
   * Saves a part of the photo, scaled to `size`. The quality goes up to 100. It gets lower if the new file would be larger
   * than the one that was opened.
   */
  save(cut: Cut, size: Size, quality: number): Promise<SavedPhoto>;
  /** How many bytes the whole photo takes as a JPEG of the best quality. */
  weigh(): Promise<number>;
  /** Frees its memory, some 50 MB for a photo of the camera. */
  close(): void;
}

/** Opens a photo, turned upright. Rejects when the file is no photo. */
export type OpenPhotoFile = (uri: string) => Promise<OpenPhoto>;
