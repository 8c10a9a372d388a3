// node scripts/circles.mjs: how files import each other, as `npm run check` looks at it, and nothing else.
import { findBlocksOfOneArea, findCircles } from './lib/circles.mjs';
import { setUp } from './lib/setUp.mjs';
import { finish, step } from './lib/steps.mjs';

await setUp();
await step('import circles', findCircles);
await step('blocks of one area', findBlocksOfOneArea);
finish();
