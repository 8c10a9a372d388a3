import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { findBlocksOfOneArea, findCircles } from './circles.mjs';
import { run } from './run.mjs';
import { root } from './setUp.mjs';
import { step } from './steps.mjs';

/** The tests wait for what happens on the screen, so they come first. */
const background = { background: true };

async function unitTests() {
  const report = join(root, '.build/unit.json');
  rmSync(report, { force: true });
  const result = await run('jest', ['--json', `--outputFile=${report}`], { env: { CI: '1' } });
  const output = result.output.replace(/^(PASS .*|Test results written to.*)\n/gm, '');
  if (!existsSync(report)) return { ...result, ok: false, output };
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  return { ...result, output, passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
}

async function lint() {
  const cache = join(root, '.build/eslint');
  const kept = existsSync(cache);
  const look = () =>
    run(
      'eslint',
      ['.', '--max-warnings=0', '--cache', '--cache-strategy=content', `--cache-location=${cache}`],
      background,
    );
  const result = await look();
  if (result.ok || !kept) return result;
  // Import rules depend on other files too, so the cached errors of an unchanged file may be out of date. Check
  // again without the cache.
  rmSync(cache);
  return look();
}

/** The checks that every commit has to pass. */
export async function check() {
  await Promise.all([
    step('types', () =>
      run('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', '.build/tsc'], background),
    ),
    step('lint and import rules', lint),
    step('format', () =>
      run(
        'prettier',
        ['--check', '.', '--log-level', 'warn', '--cache', '--cache-location', '.build/prettier'],
        background,
      ),
    ),
    step('unit and screen tests', unitTests),
    // These two run in this process and block it, so they start last.
    step('import circles', findCircles),
    step('blocks of one area', findBlocksOfOneArea),
  ]);
}
