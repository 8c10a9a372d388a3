/*
 * Drives the page of a product's comments through the whole app against a sandbox server, and
 * checks the requests sent, the rows held in the store and the text in the field. Most tests first
 * look for a product with enough questions, then open its page and act as a guest or a newcomer.
 * The table at the end renders a single thread with a made-up viewer instead, to check who is
 * offered the button for a reply.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { CommentRecord } from '~/base/records/comment';
import { currentRoute } from '~/navigation/navigation';
import { addBuyerComment, getProductById, getProductComments } from '~/state/product/creators';
import { productService } from '~/state/product/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, goTo, press, scrollToEnd, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { CommentThread } from '../shared/comments/CommentThread';

const { sandbox, store } = withApp();

/**
 * Looked up anew at each call, because the field may have been rendered again since.
 */
const field = () => screen.getByLabelText('Tu comentario');
const open = (productId: number) => goTo('ProductComments', { productId });

/** The requests so far for this product and its comments. */
async function calls(productId: number) {
  // The space before the id and the end after it keep other ids out. For product 12, 'GET 12' and
  // 'GET 12/comments?offset=0&pageSize=4' count, but 'GET 112' and 'GET 123' don't.
  const requests = await sandbox.requests();
  return requests
    .map(({ method, path }) => `${method} ${path.replace('/products/', '')}`)
    .filter((call) => RegExp(` ${productId}(/comments|$)`).test(call));
}

/** Returns the id of a product with at least this number of questions. */
async function productWith(questions: number): Promise<number> {
  // `count_comments` only narrows the candidates. A product is taken when a request for that many
  // comments really returns that many.
  const { items } = await bodyOf(productService.getProducts('?pageSize=1000'));
  for (const { id } of items.filter(({ count_comments: count }) => count >= questions)) {
    const comments = await bodyOf(productService.getProductComments(id, questions, 0));
    // Forgets the requests of the search itself, which would otherwise show up in `calls` for the
    // chosen product.
    await sandbox.forgetRequests();
    if (comments.length === questions) return id;
  }
  // Fails with a clear reason instead of letting a test go on without a suitable product.
  throw Error('The market is too quiet');
}

test('a guest signs in before she asks, and finds her text when she is back', async () => {
  const id = await productWith(1);
  await open(id);
  await screen.findByLabelText('Tu comentario');
  // Waits for the product and its first page of comments, so that the exact list of calls checked
  // below is complete.
  await waitFor(async () => expect(await calls(id)).toHaveLength(2));
  await type('Tu comentario', ' Hola! ');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).toBeEnabled());
  await press('Enviar');
  await arrivesAt('LoginOrRegister');
  // The same two requests as before: pressing the button as a guest has sent no comment.
  expect(await calls(id)).toEqual([`GET ${id}`, `GET ${id}/comments?offset=0&pageSize=4`]);
  await goBack();
  // The spaces around the text are still there, so the field keeps what was typed, not a trimmed
  // copy.
  expect(field().props.value).toBe(' Hola! ');
});

test('a question that fails to be sent stays in its box; once sent, it is the first in the list', async () => {
  const id = await productWith(1);
  await act(() => signIn(store, sandbox, 'newcomer'));
  await open(id);
  await screen.findByLabelText('Tu comentario');
  // Limited to POST, because the list of comments is loaded from the same path. It holds for one
  // answer, so the second attempt gets through.
  await sandbox.answerOnce(`/products/${id}/comments`, { method: 'POST', status: 500 });
  await type('Tu comentario', 'Tiene bolsillos? ');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).toBeEnabled());
  await press('Enviar');
  await screen.findByText(/Se produjo un error agregando el nuevo comentario/);
  expect(field().props.value).toBe('Tiene bolsillos? ');
  await press('OK');
  await press('Enviar');
  // The text was typed with a space at its end. The failed attempt leaves that space in the field,
  // while the comment that is sent and listed has none.
  await screen.findByText('Tiene bolsillos?');
  expect(store.getState().product.selectedProduct[id]?.comments?.items[0]?.comment).toBe('Tiene bolsillos?');
  expect(field().props.value).toBe('');
});

test('a product that fails to load is requested again only when the user presses the button', async () => {
  const id = await productWith(1);
  await sandbox.answerOnce(`/products/${id}`, { status: 500 });
  await open(id);
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  // One request and no more: the failure alone must not start another.
  expect(await calls(id)).toEqual([`GET ${id}`]);
  await press('Reintentar');
  await screen.findByLabelText('Tu comentario');
});

test('if the store has only her own comment, the others are loaded too, page by page', async () => {
  const id = await productWith(5);
  await act(() => signIn(store, sandbox, 'newcomer'));
  // Puts the product and one new comment into the store before the page opens, so the store has a
  // comment although no page of comments was ever loaded.
  await act(async () => {
    await store.dispatch(getProductById(id));
    await store.dispatch(addBuyerComment(id, { comment: 'Lo quiero!' }));
  });
  await open(id);
  const held = () => store.getState().product.selectedProduct[id]?.comments?.items.length;
  // Exactly 4, not 5: the first page replaces the lone comment, which is itself the newest row of
  // that page.
  await waitFor(() => expect(held()).toBe(4));
  await scrollToEnd(await screen.findByText('Lo quiero!'));
  await waitFor(() => expect(held()).toBeGreaterThan(4));
  // The first two calls are the GET of the product and the POST of the comment made above, so the
  // slice leaves what the page itself asked for.
  expect((await calls(id)).slice(2)).toEqual([
    `GET ${id}/comments?offset=0&pageSize=4`,
    `GET ${id}/comments?offset=4&pageSize=4`,
  ]);
});

test('after the page of the same product has loaded its few comments, all are loaded again', async () => {
  // At least 6 questions and the 3 added below make 9, which leaves a row to load after the two
  // pages of 4 that the test goes through.
  const id = await productWith(6);
  await act(() => signIn(store, sandbox, 'newcomer'));
  // Sent through the service and not by dispatch, so the store knows nothing of them before the
  // page opens.
  for (const comment of ['Qué talle es?', 'Hola?', 'La quiero!'])
    await productService.addBuyerComment(id, { comment });
  const held = () => store.getState().product.selectedProduct[id]?.comments?.items.length;
  // Holds back the first page until `sendLate`, so that the 3 comments loaded for the other page
  // reach the store before it.
  await sandbox.answerOnce(`/products/${id}/comments?offset=0&pageSize=4`, { delay: HELD });
  await open(id);
  await screen.findByLabelText('Tu comentario');
  await goTo('ProductDetailScreen', { productId: id });
  // The fourth argument makes these 3 comments replace what the store holds, just as the product's
  // own page asks for them.
  await dispatch(getProductComments(id, 3, 0, true));
  await goBack();
  await sandbox.sendLate();
  await waitFor(() => expect(held()).toBe(4));
  await type('Tu comentario', 'Hola');
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeEnabled();
  // Reads the store at each call, because the newest row is a different element after a reload.
  const newest = () =>
    screen.getByText(store.getState().product.selectedProduct[id]!.comments!.items[0]!.comment);
  await scrollToEnd(newest());
  await waitFor(() => expect(held()).toBe(8));

  // When she returns, all that she had seen are loaded at once, and the others still follow.
  await goTo('ProductDetailScreen', { productId: id });
  await goBack();
  // The answer has to be awaited first: the store may still hold 8 rows from before she left, and
  // the count alone would then prove nothing.
  await waitFor(async () => {
    const [again] = await sandbox.requests('offset=0&pageSize=8');
    expect(again?.status).toBe(200);
  });
  await waitFor(() => expect(held()).toBe(8));
  await scrollToEnd(newest());
  await waitFor(() => expect(held()).toBeGreaterThan(8));
});

const SELLER = 1;
const ASKER = 2;
/**
 * Builds only the fields needed here, hence the cast. Leaving out `replies` gives a thread whose
 * replies are unknown, which differs from an empty list.
 */
const said = (id: number, author: number, replies?: CommentRecord[]) =>
  ({ id, comment: `${id}`, author: { id: author }, child_comments: replies }) as CommentRecord;

// The question is always the asker's and the product the seller's. Only the viewer and the replies
// vary from row to row.
test.each<[string, number, CommentRecord[] | undefined, boolean]>([
  ['the seller answers a question', SELLER, [], true],
  ['nobody else does', ASKER, [], false],
  ['not twice', SELLER, [said(11, SELLER)], false],
  ['again once the asker goes on', SELLER, [said(11, SELLER), said(12, ASKER)], true],
  ['not while the replies are unknown', SELLER, undefined, false],
])('%s', async (_, viewer, replies, answers) => {
  // Swaps the viewer in a copy of the state, so no one has to sign in. The rest of the state and
  // `dispatch` are those of the real store.
  const { auth, ...rest } = store.getState();
  const state = { ...rest, auth: { ...auth, user: viewer } };
  render(
    <Provider store={{ ...store, getState: () => state }}>
      <CommentThread thread={said(10, ASKER, replies)} ownerId={SELLER} />
    </Provider>,
  );
  // `queryAllBy` gives an empty list where the button is absent, while `getBy` would throw.
  expect(screen.queryAllByRole('button', { name: 'Responder' })).toHaveLength(answers ? 1 : 0);
  if (!answers) return;
  await press('Responder');
  await arrivesAt('MessageThreadScreen');
  // 10 is the id of the question itself. Where the last reply is 12, the answer still belongs to
  // the question.
  expect(currentRoute()?.params).toMatchObject({ parentId: 10 });
});
