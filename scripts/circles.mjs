// node scripts/circles.mjs: only the two checks of imports from `npm run check`.
import { findBlocksOfOneArea, findCircles } from './lib/circles.mjs';
import { setUp } from './lib/setUp.mjs';
import { finish, step } from './lib/steps.mjs';

await setUp();
await step('import circles', findCircles);
await step('blocks of one area', findBlocksOfOneArea);
finish();
