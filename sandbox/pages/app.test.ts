/*
 * Starts a sandbox on a temporary folder that stands for a built app, and checks the body,
 * encoding and cache header of each answer. The script and its `.br` twin hold different plain
 * words, so the body alone tells which of them was served.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startSandbox } from '..';

test('files with a hash in their name are compressed and cached for good, the page is requested each time', async () => {
  const app = mkdtempSync(join(tmpdir(), 'app-'));
  const script = 'index-a9cbd81ed299cfac7bd3f38557c7716c.js';
  writeFileSync(join(app, 'index.html'), '<div id="root"></div>');
  writeFileSync(join(app, script), 'plain');
  writeFileSync(join(app, `${script}.br`), 'packed');
  const sandbox = await startSandbox({ app });
  const read = async (path: string, encoding = '') => {
    const answer = await sandbox.call(path, { headers: { 'Accept-Encoding': encoding } });
    const header = (name: string) => answer.headers.get(name);
    return [await answer.text(), header('Content-Encoding'), header('Cache-Control')];
  };
  const forGood = 'public, max-age=31536000, immutable';
  expect(await read(`/${script}`, 'gzip, br')).toEqual(['packed', 'br', forGood]);
  expect(await read(`/${script}`)).toEqual(['plain', null, forGood]);
  // The last path looks like a hashed file but doesn't exist. It gets the page like any other
  // unknown path, and must not be cached for good.
  for (const page of ['/', '/producto/id/12', '/index-00000000000000000000000000000000.js']) {
    expect(await read(page, 'br')).toEqual(['<div id="root"></div>', null, 'no-cache']);
  }
  await sandbox.stop();
  rmSync(app, { recursive: true });
});
