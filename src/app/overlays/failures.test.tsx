/*
 * Drives the app against a sandbox server and checks that a failed request is told to the user
 * once, neither silently dropped nor repeated. A table of troubles is crossed with a table of
 * actions. Each action signs somebody in, opens its page a single time and hands back a function,
 * which the loop then runs again for every trouble on that same page. The sandbox is set to fail
 * before a run and back to normal after it. The last test covers two failures that overlap.
 */
import { act, screen } from '@testing-library/react-native';
import { blockedText, unsureText } from '~/base/errorTexts';
import { openProduct } from '~/navigation/openPage';
import { ask } from '~/state/core/ask';
import { ApiClient } from '~/state/core/client';
import { commentService } from '~/state/comments/service';
import { bodyOf } from '~/testing/answers';
import { goTo, press, pressOn, type, withApp } from '~/testing/app';
import { ofNewestChoice, prepare, productsOf } from '~/testing/purchase';
import { HELD, type ForcedAnswer } from '~/testing/sandbox';

const { sandbox, store, enter } = withApp();

const SOLD = 'El producto ya esta vendido';
const GENERIC = 'Algo salió mal. Vuelve a intentarlo.';
const SERVERS = 'Ups! Parece que hay un problema en nuestros servidores';

/** What becomes of the request. With `all`, all other requests of the app fail like it. */
const troubles = {
  blocked: { status: 419 },
  refused: { status: 400, body: { message: 'Product is not live' } },
  broken: { status: 500 },
  down: { status: 503, all: true },
  offline: { status: 'cut', all: true },
  lost: { status: 'cut', after: true },
} satisfies Record<string, ForcedAnswer & { all?: true }>;
/**
 * Derived from the keys of `troubles`, so a trouble added there does not compile until each
 * action's `reads` says what the user is told.
 */
type Trouble = keyof typeof troubles;

/**
 * Opening and doing are split because the page is opened once but the deed is repeated for each
 * trouble. What `open` returns must therefore work several times in a row without opening the page
 * again.
 */
interface Action {
  as: string;
  path: string;
  /** Opens the page. Resolves to what the user does there. */
  open: () => Promise<() => Promise<void>>;
  /** What she then reads. Nothing if the action has succeeded after all. */
  reads: Record<Trouble, string | undefined>;
  /** The page's own dialog says it, and stays open. */
  inPlace?: true;
}

/**
 * Spread last into `reads` by the actions that share these outcomes. `lost` is undefined, so the
 * loop looks for no text and presses no OK; it only checks that no dialog is there.
 */
const unclear = { down: unsureText, offline: unsureText, lost: undefined };
const NO_COMMENT = 'Se produjo un error agregando el nuevo comentario. Volvé a intentarlo más tarde';
const NO_ACCOUNT = 'Hubo un error, por favor intenta de nuevo';
const NO_ORDER = 'Algo salió mal, por favor intenta nuevamente.';

/**
 * Types the text anew on every run, so a run does not rely on what the previous trouble left in
 * the field.
 */
const write = (field: string) => async () => {
  await type(field, 'Hola, de qué tela es?');
  await press('Enviar');
};
const actions: Record<string, Action> = {
  'a question': {
    as: 'buyer',
    path: '/products/*/comments',
    open: async () => {
      const [product] = await productsOf(sandbox, 'seller', 1);
      await goTo('ProductComments', { productId: product!.id });
      await screen.findByLabelText('Tu comentario');
      return write('Tu comentario');
    },
    reads: { blocked: blockedText, refused: SOLD, broken: NO_COMMENT, ...unclear },
  },
  'a reply': {
    as: 'buyer',
    path: '/comments/*/comments',
    open: async () => {
      const { comments } = await bodyOf(
        commentService.getBuyerMessages(store.getState().auth.user!, 'all', 0, 100),
      );
      // Needs a comment on a product that is on sale. If the account has none, the destructuring
      // throws and the test stops here.
      const { id: parentId } = comments.find(({ product }) => product.status === 'STATUS_LIVE')!;
      await goTo('MessageThreadScreen', { parentId, userType: 'buyer' });
      await screen.findByLabelText('Tu respuesta');
      return write('Tu respuesta');
    },
    reads: { blocked: blockedText, refused: SOLD, broken: GENERIC, ...unclear },
  },
  'an offer': {
    as: 'buyer',
    path: '/offers/*/products',
    open: async () => {
      const [product] = await productsOf(sandbox, 'premium', 1);
      await act(async () => openProduct(product!.id));
      await screen.findByRole('button', { name: 'Comentar' });
      await press('Ofertar');
      // Offers nine tenths of the price, rounded up to a whole number: 1005 gives 904.5, so 905 is
      // typed.
      await type('Oferta', String(Math.ceil(product!.selling_price * 0.9)));
      return () => press('OFERTAR');
    },
    reads: { blocked: blockedText, refused: SOLD, broken: GENERIC, ...unclear },
    inPlace: true,
  },
  'a payout account': {
    as: 'payout-alias',
    path: '/users/*/payments/methods',
    open: async () => {
      await goTo('PaymentMethods');
      await screen.findByText('Editar datos');
      await press('Editar datos');
      await screen.findByLabelText('CBU');
      await type('CBU', 'otro.alias');
      return () => press('CONFIRMAR');
    },
    reads: {
      blocked: blockedText,
      refused: 'Validá tus datos y volvelo a intentar.',
      broken: NO_ACCOUNT,
      down: SERVERS,
      offline: NO_ACCOUNT,
      lost: NO_ACCOUNT,
    },
  },
  'a pause': {
    as: 'seller',
    path: '/products/*/pauses',
    open: async () => {
      await goTo('MyProducts');
      return async () => {
        // The button is looked up on each run instead of once in `open`, so it belongs to the list
        // as it is rendered at that time. The lookup also waits for the list to load.
        const [first] = await screen.findAllByRole('button', { name: 'Pausar' });
        await pressOn(first!);
        await press('OK, CONFIRMAR');
      };
    },
    reads: { blocked: blockedText, refused: SOLD, broken: GENERIC, ...unclear },
  },
  'a purchase': {
    as: 'buyer',
    path: '/orders/creates',
    open: async () => {
      const products = await productsOf(sandbox, 'seller', 1);
      // Has to finish before the next line, which reads the newest choice from the store to open
      // the page.
      await act(() => prepare(store, products));
      await goTo('ShippingSummary', ofNewestChoice(store));
      await screen.findByRole('button', { name: 'Ir a pagar' });
      return () => press('Ir a pagar');
    },
    reads: {
      blocked: blockedText,
      refused: SOLD,
      broken: NO_ORDER,
      down: SERVERS,
      offline: NO_ORDER,
      lost: NO_ORDER,
    },
  },
};

/**
 * Counts with `queryAll`, which gives an empty list when nothing matches and does not throw when
 * two dialogs are open.
 */
const hasDialog = () => screen.queryAllByRole('button', { name: 'OK' }).length > 0;

test.each(Object.entries(actions))(
  'whatever goes wrong with %s, the user reads it exactly once',
  async (_, { as, path, open, reads, inPlace }) => {
    await enter(as);
    const run = await open();
    // The troubles run in the order of the table, on one open page. A dialog left over from one
    // would disturb the next.
    for (const [name, { all, ...answer }] of Object.entries<ForcedAnswer & { all?: true }>(troubles)) {
      const text = reads[name as Trouble];
      await sandbox.answer(all ? '*' : path, all ? answer : { method: 'POST', ...answer });
      await run();
      if (text) await screen.findByText(text);
      // Fails if there are two dialogs. One that opens late is found at the next trouble.
      if (text && !inPlace) await press('OK');
      await sandbox.answerAsUsual();
      // The name is compared along with the result so that a failed assertion shows which trouble
      // caused it.
      expect([name, hasDialog()]).toEqual([name, false]);
    }
  },
);

test('a failure of another request, a moment earlier, hides nothing from her', async () => {
  await enter('seller');
  const pause = await actions['a pause']!.open();
  await sandbox.answerOnce('/sizes', { status: 503 });
  // The refusal is held back until `sendLate`, so the failure of `/sizes` is certain to come first
  // although the pause was sent earlier.
  await sandbox.answerOnce('/products/*/pauses', { ...troubles.refused, delay: HELD });
  await pause();
  await act(() => ask(() => ApiClient.get('/sizes')));
  await screen.findByText(SERVERS);
  await sandbox.sendLate();
  // Closing the first message has to bring up the second, which arrived while the first was still
  // open.
  await press('OK');
  await screen.findByText(SOLD);
  await press('OK');
  expect(hasDialog()).toBe(false);
});
