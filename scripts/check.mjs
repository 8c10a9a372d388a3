// npm run check: types, lint, import rules and circles, format, unit and screen tests.
import { check } from './lib/check.mjs';
import { setUp } from './lib/setUp.mjs';
import { finish } from './lib/steps.mjs';

await setUp();
await check();
finish();
