/*
 * Renders several hearts on one real store with a signed-in user, while the sandbox holds back the
 * response to each favourite request. This lets a test look at the hearts twice: right after the
 * press, and again once `sendLate` has let the response through.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { configureStore } from '~/state/store';
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { FavouriteButton } from './FavouriteButton';

const sandbox = withSandbox();

/** Hearts side by side, each with its product's id and count. */
async function draw(...hearts: [id: number, count: number][]) {
  const store = configureStore();
  await signIn(store, sandbox);
  const buttons = (all: typeof hearts) => (
    <Provider store={store}>
      {all.map(([id, count], i) => (
        <FavouriteButton key={i} product={{ id } as ProductRecord} productId={id} count={count} />
      ))}
    </Provider>
  );
  render(buttons(hearts));
  // The store and the index keys stay the same, so the buttons keep their state and only get new
  // counts.
  return { redraw: (...all: typeof hearts) => screen.rerender(buttons(all)) };
}
/**
 * The label holds both the state of the heart and its count, so one string checks the two.
 */
const shown = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel as string);
const touch = (place: number) => act(async () => void fireEvent.press(screen.getAllByRole('button')[place]!));
const answer = (status: number) =>
  sandbox.answerOnce('/api/es_ar/users/*/favourites/*', { status, body: {}, delay: HELD });

const LIKE = 'Agregar a favoritos';
const LIKED = 'Sacar de favoritos';

test('a heart fills when it is pressed and empties if the request fails, and no other heart changes', async () => {
  await draw([1, 0], [2, 7]);
  await answer(500);
  await touch(0);
  expect(shown()).toEqual([`${LIKED}, 1`, `${LIKE}, 7`]);
  // A press on another heart does nothing while the request runs.
  await touch(1);
  await act(() => sandbox.sendLate());
  await waitFor(() => expect(shown()).toEqual([`${LIKE}, 0`, `${LIKE}, 7`]));
});

test('all hearts of a product change together, and a new count from the server replaces the old one', async () => {
  const { redraw } = await draw([1, 3], [1, 3]);
  await answer(204);
  await touch(0);
  await act(() => sandbox.sendLate());
  // Both hearts fill, because that state belongs to the product, but the added 1 belongs to the
  // pressed button alone.
  await waitFor(() => expect(shown()).toEqual([`${LIKED}, 4`, `${LIKED}, 3`]));
  // The server's 4 now includes the like. The first heart must drop its own step, or it would show
  // 5.
  redraw([1, 4], [1, 4]);
  expect(shown()).toEqual([`${LIKED}, 4`, `${LIKED}, 4`]);

  await answer(500);
  await touch(1);
  expect(shown()).toEqual([`${LIKED}, 4`, `${LIKE}, 3`]);
  await act(() => sandbox.sendLate());
  await waitFor(() => expect(shown()).toEqual([`${LIKED}, 4`, `${LIKED}, 4`]));
});
