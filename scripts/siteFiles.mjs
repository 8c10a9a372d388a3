// node scripts/siteFiles.mjs TEAM FINGERPRINT...: prints the two files that the web site needs so that its
// links open the app.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, setUp } from './lib/setUp.mjs';

const [team, ...fingerprints] = process.argv.slice(2);
// Checked before setUp, so that a wrong call doesn't install packages first. Without arguments
// `team` is undefined, which the pattern reads as the text "undefined" and refuses.
if (!/^[A-Z0-9]{10}$/.test(team) || !fingerprints.length) {
  console.error('Usage: node scripts/siteFiles.mjs TEAM FINGERPRINT [FINGERPRINT ...]');
  console.error(
    'TEAM is the team ID of the Apple account (ten characters), each FINGERPRINT the SHA-256 of an Android key.',
  );
  process.exit(1);
}

await setUp();
/**
 * Loaded here and not at the top, because tsx is itself an installed package and may be there only
 * after setUp.
 */
const { tsImport } = await import('tsx/esm/api');
const { sitePaths } = await tsImport('../src/links/sitePaths.ts', import.meta.url);
/**
 * Takes the first single-quoted `package:` entry from the text of the config. The same id then
 * serves both the Apple and the Android file; without a match this line throws.
 */
const [, id] = /package: '([\w.]+)'/.exec(readFileSync(join(root, 'app.config.ts'), 'utf8'));

const apple = {
  applinks: {
    details: [{ appIDs: [`${team}.${id}`], components: sitePaths.map((path) => ({ '/': path })) }],
  },
};
const android = [
  {
    relation: ['delegate_permission/common.handle_all_urls'],
    target: { namespace: 'android_app', package_name: id, sha256_cert_fingerprints: fingerprints },
  },
];
for (const [name, content] of [
  ['apple-app-site-association', apple],
  ['assetlinks.json', android],
]) {
  console.log(`/.well-known/${name}\n${JSON.stringify(content, null, 2)}\n`);
}
