import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { pack } from './pack.mjs';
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

/** A hash of everything that a build depends on. */
function fingerprint(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const files = sources.flatMap((path) => (path.includes('.') ? [path] : filesIn(path)));
  for (const file of files.sort()) hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  return hash.digest('hex').slice(0, 16);
}

/** Deletes all builds but the five newest. A running preview or journey may still use an older one. */
function removeOldBuilds(builds) {
  const age = (name) => statSync(join(builds, name)).mtimeMs;
  const newestFirst = readdirSync(builds).sort((a, b) => age(b) - age(a));
  for (const name of newestFirst.slice(5)) rmSync(join(builds, name), { recursive: true, force: true });
}

/**
 * Builds the app for the browser, for use with a sandbox. If the same sources were built before, that build is used
 * again. Resolves to {ok, folder, output, seconds}.
 */
export async function buildWebApp() {
  const settings = { EXPO_PUBLIC_SANDBOX: '1' };
  for (const [name, value] of Object.entries(process.env)) {
    if (name.startsWith('EXPO_PUBLIC_')) settings[name] = value;
  }
  const builds = join(root, '.build/web');
  const folder = join(builds, fingerprint(Object.entries(settings).sort()));
  if (existsSync(folder)) return { ok: true, folder, output: '', seconds: 0 };

  const unfinished = join(root, `.build/web-${process.pid}`);
  const result = await expo(['export', '--platform', 'web', '--output-dir', unfinished], { env: settings });
  if (result.ok) {
    await pack(unfinished);
    mkdirSync(builds, { recursive: true });
    if (!existsSync(folder)) renameSync(unfinished, folder);
    removeOldBuilds(builds);
  }
  rmSync(unfinished, { recursive: true, force: true });
  return { ...result, folder };
}
