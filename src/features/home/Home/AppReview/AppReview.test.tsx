/*
 * Renders the review prompt by itself, with a real store and the sandbox as its server, and
 * follows both ways through the dialog: a complaint that fails once before it is accepted, and a
 * rating that is first put off. The store is signed in as user 7, whose id is part of the path
 * that the complaint is sent to.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppReviewPrompt } from '.';
import { incrementCounter } from '~/state/auth/accountFamilies';
import { loginPin } from '~/state/auth/signInFamilies';
import { configureStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';

const sandbox = withSandbox();

function start() {
  const store = configureStore();
  store.dispatch(loginPin.done({ token: 'hers', user: 7, username: 'ana', roles: [] }));
  // Five actions are exactly what the prompt waits for, so a single call makes it due if the
  // counter stood at zero.
  const act5 = () => act(() => [1, 2, 3, 4, 5].forEach(() => void store.dispatch(incrementCounter())));
  act5();
  render(
    <Provider store={store}>
      <AppReviewPrompt isFocused />
    </Provider>,
  );
  return { auth: () => store.getState().auth, act5 };
}
const press = (name: string) => fireEvent.press(screen.getByText(name));
const isOpen = () => screen.queryByLabelText('Cerrar') !== null;

test('a complaint is sent once, and stays in its field if that fails', async () => {
  const { auth } = start();
  press('Muy poco');
  press('Usabilidad de la APP');
  fireEvent.changeText(screen.getByLabelText('Comentario'), 'No encuentro el carrito');

  const path = '/api/es_ar/users/7/apps/reviews';
  // The first request gets the 500, and the second one falls through to the lasting 204.
  await sandbox.answerOnce(path, { status: 500 });
  await sandbox.answer(path, { status: 204 });
  press('ENVIAR');
  await waitFor(async () => expect(await sandbox.requests()).toMatchObject([{ status: 500 }]));
  await screen.findByText('ENVIAR');
  press('ENVIAR');
  expect(screen.getByDisplayValue('No encuentro el carrito')).toBeOnTheScreen();
  await waitFor(() => expect(isOpen()).toBe(false));

  // Success resets the counter and also withdraws the request, while merely closing the dialog
  // does only the former.
  expect(auth()).toMatchObject({ actionsCounter: 0, requestAppReview: false });
  const requests = await sandbox.requests<Record<string, string>>();
  expect(requests.map(({ body }) => [body.motive, body.comment])).toEqual([
    ['MOTIVE_APP', 'No encuentro el carrito'],
    ['MOTIVE_APP', 'No encuentro el carrito'],
  ]);
  // The device travels as a JSON string inside the body, so it is parsed again here. The
  // comparison covers the order of the keys too.
  expect(Object.keys(JSON.parse(requests[0]!.body.device!) as object)).toEqual([
    'brand',
    'deviceId',
    'systemName',
    'systemVersion',
    'type',
  ]);
});

test('a closed dialog returns at the same step after five more actions, but not after a rating', async () => {
  const { auth, act5 } = start();
  press('SIII!');
  press('Más tarde');
  expect([isOpen(), auth().requestAppReview]).toEqual([false, true]);
  // The counter went back to 0, so five more actions make the prompt due again. It was never
  // unmounted and still stands at the rating step, which is why "Calificanos" can be pressed
  // without answering the question again.
  act5();
  press('Calificanos');
  await waitFor(() => expect(isOpen()).toBe(false));
  act5();
  expect([isOpen(), auth().requestAppReview]).toEqual([false, false]);
});
