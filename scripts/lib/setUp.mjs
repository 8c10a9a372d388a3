import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(dirname(fileURLToPath(import.meta.url))));

const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8'));

function checkNode() {
  const wanted = read('package.json').engines.node.match(/\d+/g).map(Number);
  const here = process.versions.node.split('.').map(Number);
  if (here[0] > wanted[0] || (here[0] === wanted[0] && here[1] >= wanted[1])) return;
  console.error(`Node.js ${wanted.join('.')} or newer is needed, this is ${process.versions.node}.`);
  process.exit(1);
}

/**
 * Compares package-lock.json with the list of installed packages, which npm writes at the end of each
 * installation.
 */
function packagesAreThere() {
  const listed = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, listed))) return false;
  const there = read(listed).packages;
  return Object.entries(read('package-lock.json').packages).every(
    ([path, { version, optional }]) =>
      path === '' || (there[path] ? there[path].version === version : optional),
  );
}

async function install() {
  console.log('Installing the packages, about a minute ...');
  const started = Date.now();
  const ticks = setInterval(() => {
    console.log(`... ${Math.round((Date.now() - started) / 1000)} s`);
  }, 15_000);
  const npm = spawn('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const code = await new Promise((ended) => npm.on('error', () => ended(1)).on('close', ended));
  clearInterval(ticks);
  if (code !== 0) {
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
}

/**
 * Makes this process exit normally even if it is stopped from outside, so that it can stop the tools that it
 * has started.
 */
function endCleanly() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
  // If npm is stopped, it doesn't stop this process. So watch whether npm is still the parent.
  const npm = process.env.npm_lifecycle_event && process.ppid;
  if (npm) setInterval(() => process.ppid === npm || process.exit(1), 500).unref();
}

/** Every command calls this first: checks the version of Node.js and installs the packages if they are missing. */
export async function setUp() {
  checkNode();
  endCleanly();
  if (!packagesAreThere()) await install();
}
