/*
 * Reads each SVG below the assets folder as text and gathers the offending names, so that a failed
 * comparison with the empty list shows which files to change.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = join(__dirname, '../assets');
const drawings = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
  file.endsWith('.svg'),
);

test('drawings have only SVG elements and attributes that Android and iOS can render', () => {
  const doubtful = drawings.filter((file) => {
    const drawing = readFileSync(join(folder, file), 'utf8');
    // Closing tags don't match, because a slash follows their bracket.
    const elements = [...drawing.matchAll(/<(\w+)/g)].map(([, element]) => element);
    return (
      !/^<svg [^>]*viewBox=/.test(drawing) ||
      /(class|style|href|url)\b/.test(drawing) ||
      !elements.every((element) => ['svg', 'g', 'path', 'circle', 'ellipse', 'rect'].includes(element ?? ''))
    );
  });
  expect(doubtful).toEqual([]);
});

// For example, `a/my-pin.svg` and `a/mypin.svg` both become `a_mypin.svg`, and the second is
// reported.
test('no two drawings have the same file name on Android, which removes hyphens', () => {
  const names = drawings.map((file) =>
    file
      .toLowerCase()
      .replace(/\//g, '_')
      .replace(/[^a-z0-9_.]/g, ''),
  );
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
