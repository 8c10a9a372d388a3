import { expect, test as plain, type Page } from '@playwright/test';
import { trySandbox } from '../../sandbox/testing';
import { hardToPress } from './hardToPress';

interface Fixtures {
  /** Each journey has a sandbox of its own. */
  sandbox: Awaited<ReturnType<typeof trySandbox>>;
  quiet: void;
}

const OUTSIDE = /^(https?|wss?):\/\/(?!127\.0\.0\.1[:/])/;

export const test = plain.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern -- Playwright accepts only an object pattern here
  sandbox: async ({}, give) => {
    const sandbox = await trySandbox({ app: process.env.BUILT_APP });
    await give(sandbox);
    await sandbox.stop();
  },

  baseURL: ({ sandbox }, give) => give(sandbox.url),

  /**
   * Makes a journey fail if the console shows an error, if the app sends a request to an outside address for which the
   * journey has no `route`, or if the last page has something that is hard to press (`hardToPress`).
   */
  quiet: [
    // Because this fixture uses `page`, the page is still open when this check fails, for the screenshot.
    async ({ context, page, sandbox }, give) => {
      const troubles: string[] = [];
      context.on('weberror', (error) => troubles.push(String(error.error())));
      context.on('console', (message) => {
        // The browser logs each failed request as an error. How the app handles it is for the journey to check.
        const refusal = /^\/(api|gateway)\//.test(message.location().url.replace(sandbox.url, ''));
        // It also logs each picture that can't be loaded while the journey has switched off the network.
        const offline = message.text().includes('ERR_INTERNET_DISCONNECTED');
        if (message.type() === 'error' && !refusal && !offline) troubles.push(message.text());
      });
      await context.route(OUTSIDE, (route) => {
        troubles.push(`Nothing answers ${route.request().url()}`);
        return route.abort();
      });
      await give();
      troubles.push(...(await page.evaluate(hardToPress)));
      expect(troubles).toEqual([]);
    },
    { auto: true },
  ],
});

/** Expects the home page, which has no title, by its tab. */
export const atHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
export { expect };
