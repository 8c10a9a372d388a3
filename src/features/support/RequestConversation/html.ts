/** A piece of text that has one style. */
interface Run {
  text: string;
  bold?: boolean;
  italic?: boolean;
  link?: string;
}

const entities = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', '\u00a0'],
  ['iquest', '¿'],
  ['iexcl', '¡'],
]);
/** The accents in the names of letters: "&Ntilde;" is an N with a tilde. */
const accents = new Map([
  ['acute', '\u0301'],
  ['tilde', '\u0303'],
  ['uml', '\u0308'],
]);
const named = (name: string) => {
  const accent = accents.get(name.slice(1));
  return accent ? `${name[0]}${accent}`.normalize('NFC') : entities.get(name);
};

const plain = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w{2,8}));/gi, (all, decimal, hex, name) =>
    name ? (named(name) ?? all) : String.fromCodePoint(decimal ? Number(decimal) : parseInt(hex, 16)),
  );

const PIECES = /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1>|<(\/?)([a-z]\w*)([^>]*)>|[^<]+|</gi;

/** How many line breaks there are before and after the content of these tags. */
const breaks: Record<string, number> = { p: 2, ul: 2, ol: 2, div: 1, li: 1, tr: 1, blockquote: 2 };
for (const heading of ['h1', 'h2', 'h3', 'h4', 'h5', 'h6']) breaks[heading] = 2;

const attributeIn = (attributes: string, name: string) =>
  plain(new RegExp(`\\b${name}=["']([^"']*)`, 'i').exec(attributes)?.[1] ?? '');

/**
 * Converts simple HTML to pieces of text: paragraphs, lists, links, bold and italic. A picture becomes a link to it.
 * Everything else is left out.
 */
export function runsOf(html: string): Run[] {
  const runs: Run[] = [];
  const inside = { bold: 0, italic: 0 };
  let link: string | undefined;
  let lines = 0;
  let bullet = '';

  const say = (written: string) => {
    const isNewLine = lines > 0 || !runs.length;
    const text = plain(written.replace(/[ \t\r\n]+/g, ' '));
    const said = isNewLine ? text.replace(/^ /, '') : text;
    if (!said) return;
    const start = (runs.length ? '\n'.repeat(lines) : '') + bullet;
    if (start) runs.push({ text: start });
    runs.push({ text: said, bold: inside.bold > 0, italic: inside.italic > 0, link });
    lines = 0;
    bullet = '';
  };
  const show = (picture: string) => {
    if (!/^https?:/.test(picture)) return;
    const around = link;
    link = picture;
    say(' Ver imagen ');
    link = around;
  };
  for (const [piece, , closes, name = '', attributes = ''] of html.matchAll(PIECES)) {
    const tag = name.toLowerCase();
    const step = closes ? -1 : 1;
    if (!tag) {
      if (!/^<(!--|script|style)/i.test(piece)) say(piece);
    } else if (tag === 'br') lines += 1;
    else if (tag === 'b' || tag === 'strong') inside.bold += step;
    else if (tag === 'i' || tag === 'em') inside.italic += step;
    else if (tag === 'a') link = closes ? undefined : attributeIn(attributes, 'href');
    else if (tag === 'img') show(attributeIn(attributes, 'src'));
    else if (Object.hasOwn(breaks, tag)) lines = Math.max(lines, breaks[tag]!);
    if (tag === 'li' && !closes) bullet = '• ';
  }
  return runs;
}
