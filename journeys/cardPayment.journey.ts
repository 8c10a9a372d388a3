import { expect, test } from './support';
import { buyAtOnce } from './support/buyAtOnce';
import { enter } from './support/enter';
import { on } from './support/on';

test('a buyer pays with a new card, and the next time with the same one, which was kept', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  const fill = async (label: string, text: string) => {
    await page.getByLabel(label).fill(text);
    await press('Continuar');
  };
  await enter(page, sandbox, 'buyer');

  await test.step('types a new card and pays in three instalments', async () => {
    await buyAtOnce(page, sandbox);
    await press(/^Tarjeta de débito/);
    await press('Nueva tarjeta');
    await fill('Número de tarjeta', '4500120000001111');
    await fill('Nombre y apellido', 'Julia Paz');
    await fill('Fecha de expiración', '0739');
    await fill('Código de seguridad', '123');
    await fill('Número de documento del titular', '12345678');
    await page.getByRole('radio', { name: /^3 cuotas/ }).click();
    await press('Confirmar');
    await expect(page.getByRole('heading', { name: 'Compra exitosa' })).toBeVisible();
    await expect(page.getByText(/^Orden Nro: \d+$/)).toBeVisible();
  });

  await test.step('finds the card again, mistypes its code, thinks about the instalments and pays', async () => {
    await buyAtOnce(page, sandbox);
    await press(/^Tarjeta de débito/);
    await press('**** 1111');
    await fill('Código de seguridad', '302');
    await expect(page.getByText('Revisa el código de seguridad')).toBeVisible();
    await press('OK');
    await fill('Código de seguridad', '123');
    await expect(page.getByRole('radio', { name: /^1 cuota/ })).toBeVisible();
    await page.goBack();
    await press('**** 1111');
    await fill('Código de seguridad', '123');
    await page.getByRole('radio', { name: /^1 cuota/ }).click();
    await press('Confirmar');
    await expect(page.getByRole('heading', { name: 'Compra exitosa' })).toBeVisible();
  });
});
