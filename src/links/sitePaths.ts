import { rules } from './rules';

/**
 * The paths of the web site that have a page in the app; "*" stands for any text. Phones know this list from the app's
 * settings (`app.config.ts`): links to other paths open in the browser, even if the app is installed.
 */
export const sitePaths: readonly string[] = [...new Set(rules.flatMap(({ path }) => path ?? []))];
