/*
 * Goes through the places where a person gets help or buys inside an embedded page: the guides,
 * the help centre, the live show, and the chat with its tickets. Much of it happens in an iframe,
 * and the tests check that a press in there has its effect in the app around it. Where the server
 * has a part, the sandbox tells what arrived or plays the help desk.
 */
import type { Page } from '@playwright/test';
import type { ProductRecord } from '../src/base/records/product';
import { expect, test } from './support';
import { enter } from './support/enter';
import { on } from './support/on';

/** Swipes through a guide, page by page, until the button with this name is visible. */
const swipeTo = async (page: Page, name: string, way: 1 | -1) => {
  const wanted = page.getByRole('button', { name });
  // A turn of the wheel may come to nothing, or one page may not be enough. If the button isn't in
  // view after 800 milliseconds, the try fails and toPass turns again. A way of 1 goes forward and
  // -1 back, and the caller gets the button ready to be clicked.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(way * 390, 0);
    await expect(wanted).toBeInViewport({ timeout: 800 });
  }).toPass();
  return wanted;
};

test('a guest reads how to sell, finds an answer in the help centre, and signs in to begin', async ({
  page,
}) => {
  const { press } = on(page);
  await page.goto('/como-funciona');
  await press('Quiero vender');
  await expect(page.getByText('fácil y seguro')).toBeVisible();
  const question = await swipeTo(page, 'Cómo cobro mis ventas?', 1);
  await question.click();

  // The frame is looked up again at each use, so the same variable serves for every page that is
  // opened in it.
  const article = page.frameLocator('iframe');
  await expect(article.getByRole('heading', { name: '¿Cómo cobro mis ventas?' })).toBeVisible();
  await article.getByRole('link', { name: 'tus consultas' }).click();
  await expect(article.getByRole('heading', { name: 'Este enlace se abre en la app' })).toBeVisible();
  // The first "Volver" goes back within the help centre, to the article. The second leaves it for
  // the guide, which has to be at the same page as before.
  await press('Volver');
  await expect(article.getByRole('heading', { name: '¿Cómo cobro mis ventas?' })).toBeVisible();
  await press('Volver');
  await expect(question).toBeInViewport();

  await (await swipeTo(page, 'AHORA SI, A VENDER!', -1)).click();
  await expect(page.getByRole('heading', { name: 'Ya tenés cuenta?' })).toBeVisible();
});

test('what a member picks in the live show is in her cart', async ({ page, sandbox }) => {
  // This session is for questions to the server. The page is signed in separately, as the same
  // member, so both see one cart.
  const me = await sandbox.signIn('newcomer');
  await enter(page, sandbox, 'newcomer');
  await page.goto('/live');
  const show = page.frameLocator('iframe');
  await show.getByRole('button', { name: 'Sin formato' }).click();
  await show.getByRole('button', { name: 'Sumar al carrito' }).first().click();
  await expect(page.getByText('Agregamos el producto a tu carrito')).toBeVisible();
  // The cart is read after the notice, when the product has been added. Its first entry gives the
  // title to look for, and an empty cart would end the test with an error.
  const { body } = await me.ask<ProductRecord[]>('GET /users/{user}/shopping/cart');
  await page.getByRole('button', { name: 'Ir al checkout' }).click();
  await expect(page.getByText(body[0]!.title)).toBeVisible();
});

test('the chat leads a member to the help desk: she sends a PDF, reads the answer, and it is solved', async ({
  page,
  sandbox,
}) => {
  const { press } = on(page);
  await enter(page, sandbox, 'buyer');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  // Until the app knows that somebody is in the chat, the button opens the form instead.
  const chatStatus = page.waitForResponse('**/live/chat/status');
  await press('Ayuda');
  await chatStatus;

  await test.step('the chat leads back to a new ticket', async () => {
    await press('Generar Consulta');
    const chat = page.frameLocator('iframe');
    await chat.getByRole('link', { name: 'Crear una consulta' }).click();
    // Nobody has typed this number: the link in the chat has to bring it along into the form.
    await expect(page.getByRole('textbox', { name: 'N° de Pedido' })).toHaveValue('10023417');
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  await test.step('she writes, with files', async () => {
    await page.getByRole('textbox', { name: 'Asunto (Título Breve)' }).fill('Pagué de más');
    await page.getByRole('textbox', { name: 'Descripción' }).fill('Les mando el resumen.');
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: /Querés agregar un adjunto/ }).click();
    await press('Documentos');
    // The file is made in memory, so its name and type have to be given here. Its content is just
    // the mark with which a PDF begins.
    const pdf = { name: 'resumen.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
    await (await chooser).setFiles(pdf);
    await expect(page.getByText('Querés agregar un adjunto? (1)')).toBeVisible();
    await press('Crear ticket');
    await expect(page.getByText('Recibimos tu consulta')).toBeVisible();
    await press('Ok');
    await expect(page.getByRole('button', { name: 'Abrir archivo adjunto' })).toBeVisible();
  });

  await test.step('the help desk answers, and she finds it in her list', async () => {
    // The first ticket in the sandbox is taken for hers, so no other may stand before it.
    const [ticket] = (await sandbox.ask<{ id: number }[]>('GET /_sandbox/tickets')).body;
    const answer = { comment: 'Ya te lo devolvimos', files: ['jpeg'] };
    await sandbox.ask(`POST /_sandbox/tickets/${ticket!.id}/comments`, answer);
    // The answer has to be posted before this, because the last message is the one that tells of
    // it.
    const { link } = await sandbox.lastMessage();
    // Hands the link to the app as if she had touched the notification. If the app hasn't set up
    // receive, nothing happens, and the wait for the answer fails.
    await page.evaluate((to) => window.receive?.('notification', to!), link);
    await expect(page.getByText('Ya te lo devolvimos')).toBeVisible();
    await press('Marcar como resuelto');
    await expect(
      page.getByRole('button', { name: /Pagué de más.*Resuelto|Resuelto.*Pagué de más/ }),
    ).toBeVisible();
  });
});
