/** A photo that the user has picked, for a new product or for an exchange. */
export interface SellPhoto {
  /** The file that was picked, or made of it for the catalogue. */
  original: string;
  rotated: number;
  /** What the user cut out of it. */
  edited: string | null;
  /** As the picker told it. */
  width?: number;
  height?: number;
}

/** A photo from the picker, from the photo editor, or one that was kept before. */
export type AnyPhoto = Partial<SellPhoto> & { uri?: string };

export const sellPhoto = ({
  uri,
  original = '',
  rotated = 0,
  edited = null,
  ...size
}: AnyPhoto): SellPhoto => ({
  original: uri ?? original,
  rotated,
  edited,
  width: size.width,
  height: size.height,
});
