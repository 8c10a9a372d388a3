// Draws the app's icons and the pin of its maps, which take no SVG: node src/assets/app/draw.mjs
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const here = (name) => fileURLToPath(new URL(name, import.meta.url));

// Android cuts the foreground and the splash picture to a circle of two thirds: the mark stays inside.
const pictures = [
  { name: 'icon.png', size: 1024, mark: 0.6, ground: '#ffffff' },
  { name: 'adaptive.png', size: 1024, mark: 0.42 },
  { name: 'splash.png', size: 1024, mark: 0.42 },
  { name: 'favicon.png', size: 64, mark: 1 },
  // Of this one Android takes the shape alone.
  { name: 'notification.png', size: 96, mark: 0.92 },
];

for (const { name, size, mark, ground } of pictures) {
  const width = Math.round(size * mark);
  const drawn = await sharp(here('mark.svg'), { density: 1200 }).resize({ width }).png().toBuffer();
  const page = sharp({
    create: { width: size, height: size, channels: 4, background: ground ?? { r: 0, g: 0, b: 0, alpha: 0 } },
  }).composite([{ input: drawn }]);
  await (ground ? page.removeAlpha() : page).png({ compressionLevel: 9 }).toFile(here(name));
}

for (const scale of [1, 2, 3]) {
  await sharp(here('map-pin.svg'), { density: 72 * scale })
    .resize({ width: 32 * scale })
    .toFile(here(scale === 1 ? 'map-pin.png' : `map-pin@${scale}x.png`));
}
