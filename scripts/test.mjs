// npm test: everything that guards the project, from the checks of every commit to the journeys in a browser.
import { join } from 'node:path';
import { check } from './lib/check.mjs';
import { journeys } from './lib/journeys.mjs';
import { generateNativeProjects } from './lib/nativeProjects.mjs';
import { expo } from './lib/run.mjs';
import { root, setUp } from './lib/setUp.mjs';
import { finish, step } from './lib/steps.mjs';
import { buildWebApp } from './lib/webApp.mjs';

await setUp();
await check();
/**
 * The result is kept because the journeys at the end depend on this build.
 */
const app = await step('browser bundle', buildWebApp);
await step('Android and iOS bundles', () =>
  expo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', join(root, '.build/phones')]),
);
// Here the command has to fail with the right message: `ok` is replaced by whether the output
// contains it, whatever the exit code. The empty address overrides one set in the terminal, since
// `run` spreads `env` after process.env.
await step('no build for the stores without a server', async () => {
  const bundle = ['--platform', 'android', '--dev', 'false', '--bundle-output', join(root, '.build/none.js')];
  const result = await expo(['export:embed', ...bundle], { env: { EXPO_PUBLIC_API: '' } });
  return { ...result, ok: result.output.includes('A build for the stores needs EXPO_PUBLIC_API') };
});
await step('native projects', () => generateNativeProjects({ withFirebase: false }));
await step('native projects with Firebase', () => generateNativeProjects({ withFirebase: true }));
// Without a bundle the journeys are left out. The failed bundle is already in the tally, so the
// command still ends with exit code 1.
if (app.ok) await step('journeys', journeys);
finish();
