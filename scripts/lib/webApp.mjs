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

/** Changes with everything that a build is made of. */
function fingerprint(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const files = sources.flatMap((path) => (path.includes('.') ? [path] : filesIn(path)));
  files.push(...readdirSync(root).filter((name) => name.startsWith('.env')));
  for (const file of files.sort()) hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
  return hash.digest('hex').slice(0, 16);
}

/** Those of earlier sources go, but for the last few: a preview or a journey may still be served from one. */
function removeOldBuilds(builds) {
  const age = (name) => statSync(join(builds, name)).mtimeMs;
  const newestFirst = readdirSync(builds).sort((a, b) => age(b) - age(a));
  for (const name of newestFirst.slice(5)) rmSync(join(builds, name), { recursive: true, force: true });
}

/**
 * Builds the browser app that talks to a sandbox, unless these very sources were built before: {ok, folder} and
 * what the build said.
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
