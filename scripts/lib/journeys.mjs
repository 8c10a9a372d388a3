/*
 * Runs the Playwright journeys and takes the numbers of passed and failed tests from their JSON
 * report.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { needChromium } from './chromium.mjs';
import { run } from './run.mjs';
import { root } from './setUp.mjs';

export async function journeys() {
  const report = join(root, '.build/journeys.json');
  // Otherwise an old report would count if Playwright stopped before it wrote one.
  rmSync(report, { force: true });
  const result = await run('playwright', ['test'], { env: { CHROMIUM_PATH: needChromium() } });
  if (!existsSync(report)) return { ...result, ok: false };
  const { expected, unexpected } = JSON.parse(readFileSync(report, 'utf8')).stats;
  return { ...result, passed: expected, failed: unexpected };
}
