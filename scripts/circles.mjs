// node scripts/circles.mjs: the import circles alone, as `npm run check` finds them.
import { findCircles } from './lib/circles.mjs';
import { setUp } from './lib/setUp.mjs';
import { finish, step } from './lib/steps.mjs';

await setUp();
await step('import circles', findCircles);
finish();
