/*
 * Records a sale between a reseller and her supplier on the sandbox, then leads both through the
 * same panel to see that they read the same share. One loop serves the two accounts, each in a
 * context of its own, and only the reseller opens the details of the sale.
 */
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

test('a sale is read in both panels, with the same share for the supplier', async ({
  page,
  sandbox,
  browser,
}) => {
  const { body } = await sandbox.ask<{ id: number; supplier: string }[]>('GET /_sandbox/relations');
  const { id } = body.find(({ supplier }) => supplier === 'sol.ropero')!;
  // The price and the '$6.000' expected below belong together: the supplier's share is half of
  // 12000.
  await sandbox.ask(`POST /_sandbox/relations/${id}/sales`, { price: 12_000 });
  const context = await browser.newContext({ baseURL: sandbox.url });

  for (const [key, one] of Object.entries({ reseller: page, 'supplier-1': await context.newPage() })) {
    const { press, seen, easy } = on(one);
    await enter(one, sandbox, key);
    await one.goto('/zof-pro/mi-panel');
    await expect(one.getByText('Acuerdo vigente').first()).toBeVisible();
    await easy();
    // Of the tabs with this name that pass the filter, the one latest in the document is meant.
    await one.getByRole('tab', { name: 'Mi perfil' }).filter(seen).last().click();
    await press('LOCALIDADES');
    await easy();
    await one.getByRole('tab', { name: 'Ventas' }).filter(seen).last().click();
    if (key === 'reseller') {
      await expect(one.getByText('$12.000')).toBeVisible();
      await easy();
      await one
        .getByRole('button', { name: /^Ver detalle/ })
        .first()
        .click();
    }
    await expect(one.getByText('$6.000').filter(seen).first()).toBeVisible();
    await easy();
  }
  await context.close();
});
