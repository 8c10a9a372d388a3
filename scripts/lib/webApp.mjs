import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo } from './run.mjs';
import { root } from './setUp.mjs';

const sources = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function filesIn(path) {
  const entries = readdirSync(join(root, path), { withFileTypes: true });
  return entries.flatMap((entry) => {
    const inner = `${path}/${entry.name}`;
    return entry.isDirectory() ? filesIn(inner) : /\.(test\.tsx?|md)$/.test(inner) ? [] : [inner];
  });
}

/** Changes with everything that a build is made of. */
function fingerprint(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const files = sources.flatMap((path) => (path.includes('.') ? [path] : filesIn(path)));
  files.push(...readdirSync(root).filter((name) => name.startsWith('.env')));
  for (const file of files.sort()) hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  return hash.digest('hex');
}

/** The folder of the built browser app, the one that talks to a sandbox; built anew only when its sources changed. */
export async function buildWebApp() {
  const folder = join(root, '.build/web');
  const note = join(root, '.build/web.built');
  const settings = { EXPO_PUBLIC_SANDBOX: '1' };
  for (const [name, value] of Object.entries(process.env)) {
    if (name.startsWith('EXPO_PUBLIC_')) settings[name] = value;
  }
  const now = fingerprint(Object.entries(settings).sort());
  if (existsSync(folder) && existsSync(note) && readFileSync(note, 'utf8') === now) {
    return { ok: true, folder, output: '', seconds: 0 };
  }
  // Built beside the old one, which a running preview may still serve.
  const fresh = `${folder}-${process.pid}`;
  const result = await expo(['export', '--platform', 'web', '--output-dir', fresh], { env: settings });
  if (result.ok) {
    mkdirSync(join(root, '.build'), { recursive: true });
    rmSync(note, { force: true });
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
    writeFileSync(note, now);
  } else rmSync(fresh, { recursive: true, force: true });
  return { ...result, folder };
}
