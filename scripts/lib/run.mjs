import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { root } from './setUp.mjs';

const running = new Set();
process.on('exit', () => running.forEach((child) => child.kill()));

/** Starts a tool from the installed packages. When this process ends, it stops the tool. */
export function start(tool, args, options) {
  const child = spawn(join(root, 'node_modules/.bin', tool), args, { cwd: root, ...options });
  running.add(child);
  child.on('close', () => running.delete(child));
  return child;
}

/** The process leaves the processor to others that need it, where the system allows that. */
function stepBack(pid) {
  try {
    setPriority(pid, constants.priority.PRIORITY_BELOW_NORMAL);
  } catch {
    // All processes have the same priority.
  }
}

/**
 * Runs a tool and waits until it ends. Resolves to {ok, output, seconds}. Use `background` for a tool that may wait for
 * others.
 */
export function run(tool, args, { env, cwd, background } = {}) {
  const started = Date.now();
  const child = start(tool, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  if (background) stepBack(child.pid);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => (output += text));
  }
  return new Promise((ended) => {
    child.on('error', (error) => (output += `${error}\n`));
    child.on('close', (code) => ended({ ok: code === 0, output, seconds: (Date.now() - started) / 1000 }));
  });
}

/**
 * For all of Expo's commands: they send no requests to the internet when they start, and leave the file `.env` aside. Its
 * settings are for the stores, with the address of the real server.
 */
export const expoSettings = {
  EXPO_NO_DOTENV: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
};

export const expo = (args, { env, cwd } = {}) =>
  run('expo', args, { env: { ...expoSettings, CI: '1', ...env }, cwd });
