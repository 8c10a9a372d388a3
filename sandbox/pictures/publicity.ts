import { dirname, join } from 'node:path';
import { dye } from './colour';
import type { Drawings } from './draw';
import { type Garment, garments } from './garments';

/** The emblem of a brand in a single colour. The background is that of the tiles which show it in the app. */
export function brandPicture(drawings: Drawings, emblem: string): string | undefined {
  if (!Object.hasOwn(drawings, emblem)) return undefined;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 44 44" width="480" height="480">
    <filter id="f" color-interpolation-filters="sRGB"><feColorMatrix values=".3 .5 .2 0 .04 .24 .4 .16 0 -.12 .24 .4 .16 0 -.08 0 0 0 1 0"/></filter>
    <rect width="44" height="44" fill="#efeded"/><circle cx="22" cy="22" r="18" fill="#fff"/>
    <g filter="url(#f)" transform="translate(10 10) scale(.75)">${drawings[emblem]?.body}</g></svg>`;
}

/** Logos are shown small next to a name, so their background is white. */
export const logoPicture = (drawings: Drawings, emblem: string): string | undefined =>
  Object.hasOwn(drawings, emblem)
    ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="480" height="480">
    <rect width="32" height="32" fill="#fff"/>${drawings[emblem]?.body}</svg>`
    : undefined;

const shades = ['ffffff', 'f3d9b1', '2f2f33'];

/** A banner, twice as wide as high: the text on the left, up to three garments on the right. */
export async function bannerPicture(
  drawings: Drawings,
  what: string,
  ground: string,
  text: string,
): Promise<string | undefined> {
  const shown = what.split(',').filter((one): one is Garment => Object.hasOwn(garments, one));
  const places = ['translate(62 5) scale(.95)', 'translate(74 22) scale(.76)', 'translate(55 27) scale(.62)'];
  const drawn = shown.slice(0, 3).map((one, i) => {
    const body = dye(drawings[one]?.body ?? '', garments[one], shades[i]!);
    return `<g transform="${places[i]}">${body}</g>`;
  });
  const [letters, width, height] = await write(text.replaceAll('|', '\n'));
  const scale = Math.min(46 / width, 34 / height);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 50" width="1200" height="600">
    <rect width="100" height="50" fill="#${ground}"/><circle cx="80" cy="24" r="27" fill="#fff" opacity=".22"/>
    ${drawn.join('')}
    <image href="data:image/png;base64,${letters}" x="6" y="${25 - (height * scale) / 2}" width="${width * scale}" height="${height * scale}"/></svg>`;
}

/** Renders text as a picture. The font comes from a package, because the machine may have none installed. */
async function write(text: string): Promise<[base64: string, width: number, height: number]> {
  const { default: sharp } = await import('sharp');
  const fonts = dirname(require.resolve('@expo-google-fonts/montserrat/package.json'));
  const escaped = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="white">${escaped}</span>`,
      font: 'Montserrat Bold',
      fontfile: join(fonts, '700Bold/Montserrat_700Bold.ttf'),
      dpi: 300,
      rgba: true,
      spacing: 4,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  return [data.toString('base64'), info.width, info.height];
}
