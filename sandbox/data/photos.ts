import { randomUUID } from 'node:crypto';
import type { UserMedia } from '~/base/records/media';
import { HERE } from '../core/answer';
import type { Upload } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Garment } from '../pictures/garments';
import type { Market } from './model';

// The URL of a picture says what it shows, so that browsers may cache it for good. These are its possible
// paths:
// "garment/dress/c0392b/0", "person/woman-medium/a9c5a0", "brand/tulip", "logo/postbox",
// "banner/dress,handbag/e6a1b0/{text}" and "upload/{random name}".

const photo = (of: string, width: number) => `${HERE}/pictures/${of}/${width}.jpg`;

/** `view` 0 is the whole garment, 1 to 5 are closer or turned. */
export const garmentPhoto = (what: Garment, colour: string, view = 0) =>
  `garment/${what}/${colour.replace('#', '')}/${view}`;

export const productMedia = (of: string) => ({
  original: photo(of, 1200),
  product_small: photo(of, 320),
  product_medium: photo(of, 480),
  product_big: photo(of, 960),
  default_small: photo(of, 160),
  default_big: photo(of, 960),
});

export const userMedia = (of: string): UserMedia => ({
  user_big: photo(of, 480),
  user_small: photo(of, 120),
  default_big: photo(of, 480),
  default_small: photo(of, 120),
});

export const brandPicture = (emblem: string) => photo(`brand/${emblem}`, 320);
export const logo = (emblem: string) => photo(`logo/${emblem}`, 96);

/** A "|" in `text` starts a new line. */
export const bannerPicture = (garments: Garment[], ground: string, text: string) =>
  photo(`banner/${garments.join()}/${ground}/${encodeURIComponent(text)}`, 1200);

const pictureStarts = ['89504e47', 'ffd8ff', '47494638', '52494646'];

/** Stores an uploaded picture and returns its path. Only the first bytes tell whether it is a picture. */
export function keepUpload(market: Market, upload: Upload): string {
  const start = Buffer.from(upload.bytes.subarray(0, 4)).toString('hex');
  if (!pictureStarts.some((one) => start.startsWith(one))) throw refuse(400, 'This is no picture');
  const name = randomUUID();
  market.uploads.set(name, upload);
  return `upload/${name}`;
}
