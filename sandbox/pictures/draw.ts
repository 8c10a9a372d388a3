import { readFileSync } from 'node:fs';
import { dye } from './colour';
import { garments } from './garments';
import { ownDrawings } from './ownDrawings';

export type Drawings = Record<string, { body: string }>;

/**
 * The drawings have 32 x 32 units. Their file has nine megabytes, so it is read only when the first picture
 * is requested.
 */
export function readDrawings(): Drawings {
  const set = readFileSync(require.resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8');
  return { ...(JSON.parse(set) as { icons: Drawings }).icons, ...ownDrawings };
}

const grounds = ['#f4efe9', '#eef1ee', '#f3eced', '#ecf0f4', '#f5f1e3', '#efedf3'];

/** Positions for up to six photos of a product: first the whole garment, then close-ups and turned ones. */
const views = [
  'translate(4 9)',
  'rotate(-8 20 25) translate(4 9)',
  'translate(-12 -8) scale(2)',
  'translate(-20 -26) scale(2.2)',
  'rotate(10 20 25) translate(1 6) scale(1.2)',
  'translate(8 13) scale(.75)',
];

export function garmentPicture(
  drawings: Drawings,
  what: string,
  colour: string,
  view: number,
): string | undefined {
  if (!Object.hasOwn(garments, what) || !views[view]) return undefined;
  const main = garments[what as keyof typeof garments];
  const body = drawings[what]?.body ?? '';
  // "Multicolor" has the code "gggggg", which is no colour: the drawing keeps its own colours.
  const dyed = /^[0-9a-f]{6}$/i.test(colour) ? dye(body, main, colour) : body;
  const ground = grounds[(what.length + parseInt(colour, 16) || 0) % grounds.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 50" width="800" height="1000">
    <radialGradient id="g" cy=".42" r=".75"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <filter id="s" x="-20%" y="-20%" width="140%" height="150%"><feDropShadow dx="0" dy=".7" stdDeviation=".8" flood-color="#40302a" flood-opacity=".28"/></filter>
    <rect width="40" height="50" fill="${ground}"/><rect width="40" height="50" fill="url(#g)"/>
    <g filter="url(#s)"><g transform="${views[view]}">${dyed}</g></g></svg>`;
}

/** A face on a background of the given colour. */
export function personPicture(drawings: Drawings, who: string, colour: string): string | undefined {
  if (!/^(woman|man|person)(-\w+)*$/.test(who) || !Object.hasOwn(drawings, who)) return undefined;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" width="480" height="480">
    <rect width="40" height="40" fill="#${colour}"/><circle cx="20" cy="44" r="14" fill="#fff" opacity=".55"/>
    <g transform="translate(6.5 6) scale(.84)">${drawings[who]?.body}</g></svg>`;
}
