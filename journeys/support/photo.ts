import sharp from 'sharp';

/** A picture file to upload, in one colour and as large as a phone's photo. */
export const photo = async (colour: string) => ({
  name: `${colour}.jpg`,
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 1200, height: 1600, channels: 3, background: colour } })
    .jpeg()
    .toBuffer(),
});
