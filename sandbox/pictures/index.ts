/*
 * Serves uploaded files unchanged and pictures as JPEG. For a picture, the route splits the path
 * into kind, parts and width, source finds SVG text or uploaded bytes, and draw converts them. The
 * parsed drawings and up to 300 JPEGs stay in memory between requests.
 */
import type { Sandbox } from '../core/sandbox';
import type { Routes } from '../core/server';
import { garmentPicture, personPicture, readDrawings } from './draw';
import { bannerPicture, brandPicture, logoPicture } from './publicity';

const MOST_KEPT = 300;

/** The text of an SVG, or the bytes of an uploaded picture. */
type Source = string | Uint8Array | undefined;

/** Draws the pictures under /pictures/ when they are requested. data/photos.ts explains their paths. */
export function pictures(routes: Routes, sandbox: Sandbox) {
  let drawings: ReturnType<typeof readDrawings> | undefined;
  const kept = new Map<string, Promise<Uint8Array>>();

  function source(kind: string, parts: string[]): Source | Promise<Source> {
    const [what = '', colour = '', more = ''] = parts;
    // Uploads come before readDrawings, so showing one does not load the large drawing file.
    if (kind === 'upload') return sandbox.market.uploads.get(what)?.bytes;
    drawings ??= readDrawings();
    if (kind === 'brand') return brandPicture(drawings, what);
    if (kind === 'logo') return logoPicture(drawings, what);
    // The range goes up to g because "gggggg" is the code for many colours.
    if (!/^[0-9a-g]{6}$/i.test(colour)) return undefined;
    if (kind === 'banner') return bannerPicture(drawings, what, colour, more);
    return kind === 'garment'
      ? garmentPicture(drawings, what, colour, Number(more))
      : personPicture(drawings, what, colour);
  }

  async function draw(from: string | Uint8Array, width: number): Promise<Uint8Array> {
    // The picture library is slow to load, and most tests never look at a picture.
    const { default: sharp } = await import('sharp');
    const input = typeof from === 'string' ? Buffer.from(from) : from;
    // Without an angle, rotate follows the EXIF orientation of a photo. Leaving the height
    // undefined keeps the proportions.
    return sharp(input).rotate().resize(width, undefined).jpeg({ quality: 82 }).toBuffer();
  }

  // The uploaded file itself, not resized.
  routes.get('/uploads/:name', (c) => {
    const file = sandbox.market.uploads.get(c.req.param('name'));
    if (!file) return c.notFound();
    // Files of other types, such as text/html, are sent as plain bytes.
    const isKnown = /^((image|video)\/[\w.+-]+|application\/pdf)$/.test(file.type);
    const type = isKnown ? file.type : 'application/octet-stream';
    return new Response(file.bytes as BodyInit, { headers: { 'Content-Type': type } });
  });

  routes.get('/pictures/:kind{garment|person|brand|logo|banner|upload}/:rest{.+}', async (c) => {
    const path = c.req.path;
    const parts = c.req.param('rest').split('/');
    // pop also removes the file name from parts: "dress/7fb2ac/0/480.jpg" gives the width 480 and
    // leaves dress, 7fb2ac and 0 for source.
    const width = /^(\d{2,4})\.jpg$/.exec(parts.pop() ?? '')?.[1];
    const from = width && (await source(c.req.param('kind'), parts));
    if (!from) return c.notFound();
    if (!kept.has(path)) {
      // The promise is stored before the drawing is finished, so simultaneous requests for a path
      // share one conversion. A width of 9999 is drawn as 1600.
      kept.set(path, draw(from, Math.min(Number(width), 1600)));
      // A Map keeps the order of insertion, so the 301st picture pushes out the one stored first.
      if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value ?? '');
    }
    const bytes = await kept.get(path)?.catch(() => undefined);
    if (!bytes) return c.notFound();
    return new Response(bytes as BodyInit, {
      headers: { 'Content-Type': 'image/jpeg', 'Cache-Control': 'public, max-age=31536000, immutable' },
    });
  });
}
