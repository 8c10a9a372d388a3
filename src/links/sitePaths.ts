import { rules } from './rules';

/**
 * What of the web site the app has a page for, "*" being any part. The phones are told: a link to anything else opens in
 * the browser, also when the app is there.
 */
export const sitePaths: readonly string[] = [...new Set(rules.flatMap(({ path }) => path ?? []))];
