/** A photo that the user has picked, for a new product or for an exchange. */
export interface SellPhoto {
  /** The file that was picked, or after the step `ImageEdition` the one that is ready for the catalogue. */
  original: string;
  /** The resized photo, ready for the upload. Null if `original` is uploaded. */
  edited: string | null;
  /** The size in pixels, if the photo picker has returned it. */
  width?: number;
  height?: number;
  /** What the photo editor has made `original` from, so that it can go on from there. */
  source?: EditedPhoto;
}

/** A photo in the photo editor. */
export interface EditedPhoto {
  /** The first address of the photo. Unlike `uri` it never changes. */
  id: string;
  /** The address of the photo as it is now. */
  uri: string;
  /** In pixels. Photos of the server have no size here. */
  width?: number;
  height?: number;
  /** The address of the photo before it was last cropped. */
  original?: string;
  /** Whether the photo was too small when the seller last wanted to continue. */
  error?: boolean;
}

/** A photo from the photo picker, from the photo editor or from the store. */
export type AnyPhoto = Partial<SellPhoto> & { uri?: string };

export const sellPhoto = ({ uri, original = '', edited = null, ...more }: AnyPhoto): SellPhoto => ({
  original: uri ?? original,
  edited,
  width: more.width,
  height: more.height,
  source: more.source,
});
