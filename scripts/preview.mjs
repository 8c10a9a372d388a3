// npm run preview -- --port 4000: the built app and a sandbox server, in one process on one port.
import util from 'node:util';
import { answers, freePort } from './lib/port.mjs';
import { startSandbox } from './lib/sandbox.mjs';
import { setUp } from './lib/setUp.mjs';
import { buildWebApp } from './lib/webApp.mjs';

await setUp();
const { values } = util.parseArgs({ options: { port: { type: 'string' } } });
console.log('Building the app, where its sources changed ...');
const app = await buildWebApp();
if (!app.ok) {
  console.error(app.output);
  process.exit(1);
}

/**
 * A port given with --port is taken as it is, and the start fails if it is in use. Only the
 * default moves on: 4000, then 4001, until one is free.
 */
const port = values.port ? Number(values.port) : await freePort(4000);
const sandbox = await startSandbox({ port, app: app.folder }).catch((error) => {
  console.error(`Port ${port} cannot be used: ${error.message}`);
  process.exit(1);
});
// The page and the API must both answer before the line with "ready" is printed, so whoever waits
// for that line can use either at once.
await Promise.all([answers(`${sandbox.url}/`), answers(`${sandbox.url}/api/heartbeat`)]);
console.log(`ready ${sandbox.url}`);
