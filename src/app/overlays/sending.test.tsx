/*
 * Checks what becomes of typed text when its request ends after the user has left the page. A
 * request is held with `delay: HELD`, she goes elsewhere, and `sandbox.sendLate` lets the answer
 * in; after a failure a dialog has to lead her back to the text. The first test follows one ticket
 * through failures and a success, the table repeats the failure for other pages that send
 * something, and the last test shows that waiting text belongs to one user.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, isPageOpen } from '~/navigation/navigation';
import { productService } from '~/state/product/service';
import { agreementOf } from '~/testing/agreements';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, goTo, pick, press, pressNewest, type, withApp } from '~/testing/app';
import { bought } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { enter, sandbox, store } = withApp();
// The app logs a warning when a ticket can't be created.
jest.spyOn(console, 'warn').mockImplementation();
afterAll(() => jest.restoreAllMocks());

const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;

/**
 * Fills in the form but does not send it, so the caller decides what the server answers first.
 */
async function writeTicket() {
  await goTo('NewRequest');
  await pick('Cuál es el motivo', 'Otra consulta');
  await type('N° de Pedido', '10022980');
  await type('Asunto (Título Breve)', 'Mail');
  await type('Descripción', 'Quiero otro');
}

test('what fails after the user has left its page waits there, and a dialog leads back to it', async () => {
  await enter('buyer');
  await writeTicket();
  // Covers a single POST, so it has to be called again before each attempt that is meant to fail.
  const hold = () => sandbox.answerOnce('*/tickets?*', { method: 'POST', delay: HELD, status: 500 });
  await hold();
  await press('Crear ticket');
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
  await sandbox.sendLate();
  await screen.findByText('No pudimos enviar tu consulta');
  // The page was closed by then. The button opens it again, and the fields must hold what was
  // typed before.
  await press('VOLVER A INTENTAR');
  await arrivesAt('NewRequest');
  expect([valueOf('Asunto (Título Breve)'), valueOf('Descripción')]).toEqual(['Mail', 'Quiero otro']);

  // The page is still open below another one.
  await hold();
  await press('Crear ticket');
  await goTo('HowItWorks');
  await sandbox.sendLate();
  await screen.findByText('No pudimos enviar tu consulta');
  await press('VOLVER A INTENTAR');
  // The form was covered and not closed, so the button returns to it by closing HowItWorks instead
  // of opening the form a second time.
  expect([currentRoute()?.name, isPageOpen('HowItWorks')]).toEqual(['NewRequest', false]);

  // She has opened the page anew by the time of the success, and writes the next one.
  await sandbox.answerOnce('*/tickets?*', { method: 'POST', delay: HELD });
  await press('Crear ticket');
  await goBack();
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('Quiero otro');
  // The request was sent from a page that has since been closed, yet the new one shows it as
  // running. That state has to be kept outside the page.
  expect(screen.getByRole('button', { name: 'Crear ticket' })).toBeBusy();
  await type('Descripción', 'Algo más');
  await sandbox.sendLate();
  await screen.findByText('Recibimos tu consulta');
  // Success clears what was sent and not touched since: the subject "Mail" becomes empty. The
  // description was changed to "Algo más" while the request ran, and stays.
  await waitFor(() => expect(valueOf('Asunto (Título Breve)')).toBe(''));
  expect(valueOf('Descripción')).toBe('Algo más');
});

/** Each prepares its page in such a way that `button` sends what is typed in `field`. */
const kinds: Record<
  string,
  {
    as: string;
    open: () => Promise<unknown>;
    /**
     * Matched against the label first and then the placeholder, see `fieldOf`.
     */
    field: string | RegExp;
    button: string;
    path: string;
    /** Where the text is at hand, if not on the page that has sent it. */
    leadsTo?: string;
  }
> = {
  'enviar tu comentario': {
    as: 'buyer',
    // The comment is written on the product's page, but the dialog leads to the page of its
    // comments, hence `leadsTo`.
    open: async () => {
      const { items } = await bodyOf(productService.getProducts('?pageSize=1'));
      await goTo('ProductDetailScreen', { productId: items[0]!.id });
      await screen.findByLabelText('Tu comentario');
    },
    field: 'Tu comentario',
    button: 'Enviar',
    path: '*/comments',
    leadsTo: 'ProductComments',
  },
  'enviar tu mensaje': {
    as: 'supplier',
    open: async () => {
      const relation = await agreementOf(store, 'STATUS_SIGNED', true);
      await goTo('PartnerChatScreen', { relation, type: 'supplier' });
      // Waits until the conversation has loaded before anything is typed.
      await waitFor(() => expect(store.getState().partner.comments).toHaveLength(1));
    },
    field: 'Tu mensaje',
    button: 'Enviar',
    path: '*/messages',
  },
  'enviar tu calificación': {
    as: 'purchases',
    open: async () => {
      // Picks a delivered order that has no review yet, so that the page still has one to send.
      const { id: orderId } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
      await goTo('PurchaseReview', { orderId });
      await pressNewest('4 estrellas', 'radio');
    },
    field: /^Este mensaje/,
    button: 'Enviar',
    path: '*/reviews',
  },
  'guardar tu dirección': {
    as: 'seller',
    open: async () => {
      await goTo('ShippingMethods', {});
      await screen.findByLabelText('Calle');
    },
    field: 'Calle',
    button: 'GUARDAR',
    path: '/users/*',
  },
  'guardar tu medio de cobro': {
    as: 'payout-alias',
    open: async () => {
      await goTo('PaymentMethods');
      await screen.findByText(/^Alias: /);
      await press('Editar datos');
      await screen.findByLabelText('CBU');
    },
    field: 'CBU',
    button: 'CONFIRMAR',
    path: '*/payments/methods',
  },
};
/**
 * `queryByLabelText` gives null when no label matches, and the placeholder is tried next. That one
 * throws, so a missing field still fails the test.
 */
const fieldOf = (name: string | RegExp) => screen.queryByLabelText(name) ?? screen.getByPlaceholderText(name);

// The key of each entry names the test and also completes the dialog's title, so it has to match
// the app's wording exactly.
test.each(Object.entries(kinds))('"No pudimos %s" leads back to the text', async (what, kind) => {
  await enter(kind.as);
  await kind.open();
  await act(async () => void fireEvent.changeText(fieldOf(kind.field), 'hola.mundo'));
  // Remembered before she leaves, to compare with the page that the dialog opens.
  const page = currentRoute()!.name;
  await waitFor(() => expect(screen.getByRole('button', { name: kind.button })).toBeEnabled());
  // The entries don't say which method they use, so all three are held for the path. The request
  // takes the one that fits.
  for (const method of ['POST', 'PATCH', 'PUT'])
    await sandbox.answerOnce(kind.path, { method, delay: HELD, status: 500 });
  await press(kind.button);
  // She leaves while the request is under way and is not asked; Home is reached in one step.
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
  await sandbox.sendLate();
  await screen.findByText(`No pudimos ${what}`);
  await press('VOLVER A INTENTAR');
  await arrivesAt(kind.leadsTo ?? page);
  await waitFor(() => expect(fieldOf(kind.field).props.value).toBe('hola.mundo'));
});

test('what the user has typed waits on its page, but not for the next user', async () => {
  await enter('buyer');
  await writeTicket();
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('Quiero otro');
  // The text is still waiting when the other user signs in. The same page must be empty for her.
  await goBack();
  await enter('seller');
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('');
});
