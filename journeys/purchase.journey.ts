/*
 * Takes a cart filled from several closets through shipping, discounts and payment, then buys a
 * single product at once and pays for it by transfer. The cart is prepared on the server before
 * the buyer enters. From there the steps share one page and depend on each other, as each begins
 * on the screen where the last one ended. Twice the sum read from the screen is compared with the
 * one in the server's answer to the new order.
 */
import type { Page } from '@playwright/test';
import type { OrderGroupRecord } from '../src/base/records/order';
import type { ProductRecord, ProductSearch } from '../src/base/records/product';
import { expect, test } from './support';
import { enter } from './support/enter';

type Sandbox = Parameters<typeof enter>[1];

/**
 * Each entry is the key of a sandbox account. The length of the list sets how many shipping steps
 * the test expects, eight closets making seven steps, so a new entry must bring a step of its own.
 */
const closets = [
  'promo-2x1',
  'promo-3x2',
  'promo-20',
  'promo-30',
  'promo-40',
  'promo-shipping',
  'vip',
  'celebrity-1',
];

/** Empties the buyer's cart and puts three products of each closet into it. */
async function fillCart(sandbox: Sandbox) {
  const buyer = await sandbox.signIn('buyer');
  // Products left from before could add parcels and so upset the number of shipping steps.
  await buyer.ask('PUT /user/shopping/cart/all', { toFavorites: false });
  for (const key of closets) {
    const { id } = await sandbox.signIn(key);
    const { body } = await sandbox.ask<ProductRecord[]>(`GET /products/${id}/user?pageSize=3`);
    // The products go in one after another, so no two requests change the cart at the same time.
    for (const product of body) await buyer.ask(`POST /users/{user}/shoppings/${product.id}/carts`);
  }
}

const on = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const press = (name: string | RegExp) => button(name).click();
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  /** Chooses the first way of shipping for the products of this step. */
  const chooseShipping = async (step: number) => {
    // The buttons look alike in every step. Without waiting for the number of this one, the click
    // could land on the step before.
    await expect(page.getByText(`Envío ${step}:`)).toBeVisible();
    await page
      .getByRole('button', { name: /: (Gratis|\$)/ })
      .first()
      .click();
  };
  /** The total is the last visible amount. */
  const total = async () => {
    // The pattern takes in only texts that are an amount and nothing else. A discount such as
    // '-$750' begins with a minus and is left out.
    const amounts = page.getByText(/^\$[\d.,]+$/).filter({ visible: true });
    // The text is read once, without waiting for it to change. Callers therefore wait first for
    // something that shows that the sum is up to date.
    const text = await amounts.last().innerText();
    // Dots separate thousands and the comma marks decimals, so '$12.345,50' becomes '12345,50' and
    // then 12345.5.
    return Number(text.replace(/[$.]/g, '').replace(',', '.'));
  };
  /** Goes on to the payment. Resolves to the amount that the server will charge. */
  const pay = async () => {
    // Listening starts before the press, or a quick answer could be missed.
    const made = page.waitForResponse('**/orders/creates');
    await press('Ir a pagar');
    const { buying_total: charged } = (await (await made).json()) as OrderGroupRecord;
    await expect(title('¿Cómo querés pagar?')).toBeVisible();
    return charged;
  };
  return { button, press, title, chooseShipping, total, pay };
};

test('a buyer takes a full cart to its payment, changes her mind on the way, and pays what she has read', async ({
  page,
  sandbox,
}) => {
  const { button, press, title, chooseShipping, total, pay } = on(page);
  await fillCart(sandbox);
  await enter(page, sandbox, 'buyer');

  await test.step('chooses where each parcel goes', async () => {
    await page.goto('/checkout/carrito');
    await press('OK');
    await press('Continuar');
    // The closets of VIPs and celebrities share one step, so there is one step less than closets.
    for (let step = 1; step < closets.length; step++) await chooseShipping(step);
    await expect(title('Tu compra')).toBeVisible();
    await expect(page.getByText('Celebrities', { exact: true })).toBeVisible();
  });

  await test.step('takes a campaign', async () => {
    const before = await total();
    await press('Aplicar');
    await page.getByRole('button', { name: /Semana del placard/i }).click();
    // The line with the discount tells that the campaign has been applied, so the total below is
    // the new one.
    await expect(page.getByText(/^-\$/)).toBeVisible();
    expect(await total()).toBeLessThan(before);
  });

  await test.step('sends one parcel elsewhere: the campaign has to be taken again', async () => {
    // Counting starts at zero, so this is the button of the third parcel, which leads to 'Envío
    // 3:'. The locator is resolved at each click, so it can be used again after coming back.
    const change = page.getByRole('button', { name: 'Cambiar medio de envío' }).nth(2);
    await change.click();
    await expect(page.getByText('Envío 3:')).toBeVisible();
    // Looking at the choices and going back must leave the campaign in place. Only choosing
    // another way of shipping takes it away.
    await press('Volver');
    await expect(page.getByText(/^-\$/)).toBeVisible();
    await change.click();
    await page.getByRole('button', { name: /^Enviar a domicilio: / }).click();
    await expect(page.getByText('Volvé a aplicar tu descuento')).toBeVisible();
    await button('OK').click();
    await expect(title('Tu compra')).toBeVisible();
    // The button works again once no discount is applied, and the next step needs it for the
    // coupon.
    await expect(button('Aplicar')).toBeEnabled();
  });

  await test.step('uses her coupon, and is charged the sum that she read', async () => {
    await press('Aplicar');
    await press('GRACIAS750');
    // The total is read only after the coupon shows, otherwise it could still be the old sum.
    await expect(page.getByText('-$750')).toBeVisible();
    const read = await total();
    expect(await pay()).toBe(read);
  });

  await test.step('comes back, has a look at the cart, and finds all of it there', async () => {
    await press('Volver');
    // The order has been made by now, yet going back from the payment must not lose the coupon.
    await expect(page.getByText('-$750')).toBeVisible();
    await press('Volver');
    await expect(title('Carrito de compras')).toBeVisible();
    await press('Continuar');
    // Continuing from the cart starts the shipping again at the first parcel.
    await expect(page.getByText('Envío 1:')).toBeVisible();
  });

  await test.step('buys one product at once', async () => {
    const { body } = await sandbox.ask<ProductSearch>('GET /products?pageSize=200');
    const { id } = body.items.find(({ user }) => user.type === 'ROLE_PREMIUM' && !user.promotion)!;
    await page.goto(`/producto/id/${id}`);
    await press('COMPRAR YA');
    // A single product makes a single parcel, so there is one step and then the summary.
    await chooseShipping(1);
    await expect(title('Tu compra')).toBeVisible();
    // The coupon belonged to the cart. This purchase starts without a discount, and its total is
    // read once that is certain.
    await expect(button('Aplicar')).toBeEnabled();
    const read = await total();
    expect(await pay()).toBe(read);
  });

  await test.step('pays by transfer, cannot go back from there, and finds it among her purchases', async () => {
    await press('Transferencia bancaria');
    await expect(title('Datos para el pago')).toBeVisible();
    // The browser's back button must leave her on the payment details.
    await page.goBack();
    await expect(title('Datos para el pago')).toBeVisible();
    await press('Ir a mis compras');
    // Playwright refuses to click when several elements match, so this passes only with a single
    // order on the screen.
    await page.getByRole('button', { name: /^Orden \d+/ }).click();
    await expect(page.getByRole('heading', { name: 'PENDIENTE DE PAGO' })).toBeVisible();
  });
});
