// npm start, npm run android, npm run ios: the app with live reload, and a sandbox server for it.
import { answers, freePort } from './lib/port.mjs';
import { forwardPorts, missingTools, networkAddress } from './lib/phones.mjs';
import { expoSettings, start } from './lib/run.mjs';
import { startSandbox } from './lib/sandbox.mjs';
import { setUp } from './lib/setUp.mjs';

const given = process.argv.slice(2);
const platform = ['android', 'ios'].find((name) => name === given[0]);
const forNetwork = given.includes('--host');
const forExpo = given.filter((arg) => arg !== platform && arg !== '--host');

await setUp();
const host = forNetwork ? networkAddress() : '127.0.0.1';
const trouble = (platform && missingTools(platform)) || (!host && 'No network: leave --host out.');
if (trouble) {
  console.error(trouble);
  process.exit(1);
}

const port = await freePort(4100);
const sandbox = await startSandbox({ port, host: forNetwork ? '0.0.0.0' : host });
const server = `http://${host}:${port}`;
const appPort = await freePort(8081);
if (platform === 'android') forwardPorts(port, appPort);

// The sandbox's page lists all accounts, the terminal only a few.
const newcomers = ['buyer', 'seller', 'reseller', 'supplier'];
const accounts = await (await sandbox.call('/_sandbox/accounts')).json();
const toStartWith = accounts.filter(({ key }) => newcomers.includes(key));

const env = {
  ...expoSettings,
  EXPO_PUBLIC_SANDBOX: '1',
  EXPO_PUBLIC_API: `${server}/api`,
  EXPO_PUBLIC_BASE_URL: `${server}/`,
  EXPO_PUBLIC_ZEN_DESK_URL: server,
  ...process.env,
};
// If CI is set, Expo switches live reload off.
delete env.CI;

if (process.stdout.isTTY) env.FORCE_COLOR ??= '1';
// Without --host, only this machine and the phones connected to it can load the app.
const where = forNetwork ? '--lan' : '--localhost';
const bundler = start('expo', ['start', where, '--port', `${appPort}`, ...(platform ? [] : forExpo)], {
  env,
});

// Expo's output during the start is shown only if the start fails.
let held = [];
const say = (data) => (held ? held.push(data) : process.stdout.write(data));
bundler.stdout.on('data', say);
bundler.stderr.on('data', say);
bundler.on('close', (code) => {
  held?.forEach((data) => process.stdout.write(data));
  process.exit(code ?? 1);
});

await answers(`http://127.0.0.1:${appPort}/status`);
await new Promise((said) => setTimeout(said, 500));
held = undefined;
console.log(`
Sign in with one of these, password ${accounts[0].password}:
${toStartWith.map(({ key, username }) => `  ${key.padEnd(10)}${username}`).join('\n')}

${platform ? '' : `App      http://${forNetwork ? host : 'localhost'}:${appPort}  (opens slowly the first time)\n`}Sandbox  ${server}/_sandbox  (all accounts, and the codes that the app sends)
`);

if (platform) {
  // Without these options `expo run` would start a second bundler, which the whole network can reach.
  // It doesn't accept `--port` together with `--no-bundler`.
  const reuse = appPort === 8081 ? ['--no-bundler'] : ['--port', `${appPort}`];
  const phone = start('expo', [`run:${platform}`, ...reuse, ...forExpo], { env, stdio: 'inherit' });
  phone.on('close', (code) => code === 0 || process.exit(code ?? 1));
}
