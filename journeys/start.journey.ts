/*
 * Checks what shows while the app starts, and that the page of the kit opens without the splash.
 */
import { expect, test } from './support';

test('the app opens: its logo stands there before any script, and is gone with the first page', async ({
  page,
}) => {
  const logo = page.getByRole('img', { name: 'zof', exact: true });
  let load = () => {};
  const held = new Promise<void>((resolve) => (load = resolve));
  await page.route('**/*.js', (route) => held.then(() => route.continue()));
  // The scripts are held until `load` is called below. By default `goto` would wait for them, and
  // the journey would block itself; `commit` returns as soon as the response arrives.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(logo).toBeVisible();
  load();
  await expect(page.getByRole('tab', { name: 'Comprar' })).toBeVisible();
  await expect(logo).toHaveCount(0);
  await expect(page).toHaveTitle('zof');
});

test('the kit shows its pieces', async ({ page }) => {
  await page.goto('/_kit');
  await expect(page.getByRole('button').first()).toBeVisible();
  await expect(page.locator('#splash')).toHaveCount(0);
});
