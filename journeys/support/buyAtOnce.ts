import type { Page } from '@playwright/test';
import type { ProductSearch } from '../../src/base/records/product';
import type { trySandbox } from '../../sandbox/testing';

/** Takes a product that is still on sale as far as the page with the ways to pay. */
export async function buyAtOnce(page: Page, sandbox: Awaited<ReturnType<typeof trySandbox>>) {
  const { body } = await sandbox.ask<ProductSearch>('GET /products?pageSize=200');
  const { id } = body.items.find(({ user }) => user.type === 'ROLE_PREMIUM' && !user.promotion)!;
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first().click();
  await page.goto(`/producto/id/${id}`);
  await press('COMPRAR YA');
  await press(/: (Gratis|\$)/);
  await press('Ir a pagar');
  await page.getByRole('heading', { name: '¿Cómo querés pagar?' }).waitFor();
}
