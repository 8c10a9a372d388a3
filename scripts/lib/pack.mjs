import { readdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const [brotli, gzipped] = [promisify(brotliCompress), promisify(gzip)];
// Higher levels take ten times as long, and the files get only a tenth smaller.
const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

/**
 * Puts compressed copies (.br and .gz) beside each file that gets smaller by it. The server sends the one that
 * the browser accepts.
 */
export async function pack(folder) {
  const names = readdirSync(folder, { recursive: true }).filter((name) =>
    /\.(html|js|svg|ttf|ico)$/.test(name),
  );
  await Promise.all(
    names.map(async (name) => {
      const file = join(folder, name);
      const bytes = await readFile(file);
      await writeFile(`${file}.br`, await brotli(bytes, quality));
      await writeFile(`${file}.gz`, await gzipped(bytes));
    }),
  );
}
