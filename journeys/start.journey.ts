import { expect, test } from './support';

test('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle('zof');
});

test('the kit shows its pieces', async ({ page }) => {
  await page.goto('/_kit');
  await expect(page.getByRole('button').first()).toBeVisible();
});
