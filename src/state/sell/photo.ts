/** A photo that the user has picked, for a new product or for an exchange. */
export interface SellPhoto {
  /** The file that was picked, or after the step `ImageEdition` the one that is ready for the catalogue. */
  original: string;
  /** The resized photo, ready for the upload. Null if `original` is uploaded. */
  edited: string | null;
  /** The size in pixels, if the photo picker has returned it. */
  width?: number;
  height?: number;
}

/** A photo from the photo picker, from the photo editor or from the store. */
export type AnyPhoto = Partial<SellPhoto> & { uri?: string };

export const sellPhoto = ({ uri, original = '', edited = null, ...size }: AnyPhoto): SellPhoto => ({
  original: uri ?? original,
  edited,
  width: size.width,
  height: size.height,
});
