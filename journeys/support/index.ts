import { expect, test as plain, type Page } from '@playwright/test';
import { trySandbox } from '../../sandbox/testing';
import { hardToPress } from './hardToPress';

interface Fixtures {
  /** Its own for each journey: url, controls and what was sent. */
  sandbox: Awaited<ReturnType<typeof trySandbox>>;
  quiet: void;
}

const OUTSIDE = /^(https?|wss?):\/\/(?!127\.0\.0\.1[:/])/;

export const test = plain.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern -- Playwright reads from the pattern what a fixture needs: nothing
  sandbox: async ({}, give) => {
    const sandbox = await trySandbox({ app: process.env.BUILT_APP });
    await give(sandbox);
    await sandbox.stop();
  },

  baseURL: ({ sandbox }, give) => give(sandbox.url),

  /**
   * An error in the console fails the journey, and so does an outside address that the journey gives no answer to, and
   * what can't be pressed by everybody on the page where it ends.
   */
  quiet: [
    // The page is named here so that it is still open, for the picture, when this fails.
    async ({ context, page, sandbox }, give) => {
      const troubles: string[] = [];
      context.on('weberror', (error) => troubles.push(String(error.error())));
      context.on('console', (message) => {
        // The browser notes each refusal of a server as an error; what the app makes of it is the journey's matter.
        const refusal = /^\/(api|gateway)\//.test(message.location().url.replace(sandbox.url, ''));
        // So it notes every picture that a journey's own lost connection cut off.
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

/** The home page has no title of its own. */
export const atHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
export { expect };
