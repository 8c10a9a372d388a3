/*
 * Runs the app against the sandbox and cancels a registration in different situations, checking
 * which page the user ends on and what the store still holds. Each test starts with a freshly
 * registered user on `Validate`. `ask` presses one of the cancel buttons, and "Si" or "No" answers
 * the question that follows. Where the server has to behave in a special way, the test arranges it
 * before pressing "Si".
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { register } from '~/state/auth/signInCreators';
import { arrivesAt, dispatch, goBack, goTo, openSignIn, press, pressOn, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent } = withApp();

/** `Validate` has the button twice, in its header and at its foot. Another page of the registration lies below it. */
beforeEach(async () => {
  const email = 'ana.roca@zof.test';
  const person = { username: 'ana.roca', password: 'clave1234', email, firstName: 'Ana', lastName: 'Roca' };
  const form = { ...person, gender: 'female', showroomRequest: false, network: '', showroomWeb: '' };
  await dispatch(register(form));
  await openSignIn('PhoneRegister', { userName: 'ana.roca' });
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
});
/**
 * Place 0 is the first button and -1 the last, because `at` counts negative places from the end.
 */
const ask = (place: number) =>
  pressOn(screen.getAllByRole('button', { name: 'Cancelar registro' }).at(place)!);

test.each([0, -1])('a cancelled registration leaves only the first page of the sign-in', async (place) => {
  await ask(place);
  await press('Si');
  await waitFor(() => expect(currentRoute()?.name).toBe('LoginOrRegister'));
  // `toEqual` with one entry also proves that the request went out only once.
  expect(await sent('/cancels')).toEqual([{ identifier: 'ana.roca' }]);
  expect(store.getState().auth).toMatchObject({ user: null, token: null });
  // The current route alone wouldn't show a page left below it, so the whole stacks are compared.
  // Their lengths have to match too.
  const stacks = navigationRef.getRootState()?.routes.map(({ state }) => state?.routes);
  expect(stacks).toMatchObject([[{ name: 'Root' }], [{ name: 'LoginOrRegister' }]]);
});

test('a registration that was finished on another device opens the app in place of being cancelled', async () => {
  // Swallows a single warning. A second one would be printed as usual.
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  const known = { roles: [], emailVerified: true, phoneVerified: true };
  // The server refuses to cancel, and the private data then shows mail and phone as verified.
  // Together they have to lead to a logged-in user.
  await sandbox.answer('*/authentication/cancels', { status: 409 });
  await sandbox.answer('*/stats/private', { body: known });
  await openSignIn('PhoneRegister', { userName: 'ana.roca' });
  await type('Cód área', '11');
  await type('Número', '44445555');
  await ask(0);
  await press('Si');
  await arrivesAt('Home');
  expect(store.getState().auth).toMatchObject({ isLoggedIn: true, username: 'ana.roca' });
});

test('a page that was opened while the registration was being cancelled stays', async () => {
  // The answer is held until `sendLate`, so `HowItWorks` opens while the request is still under
  // way.
  await sandbox.answerOnce('*/authentication/cancels', { delay: HELD });
  await ask(0);
  await press('Si');
  await goTo('HowItWorks');
  await sandbox.sendLate();
  // Waits until the late answer has reached the store. Checked earlier, the route would prove
  // nothing.
  await waitFor(() => expect(store.getState().auth.user).toBeNull());
  expect(currentRoute()?.name).toBe('HowItWorks');
  // Going back shows that no page of the sign-in is left below.
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
});

test('a registration that was cancelled on another device signs the user out', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  // Ends the session on the server only. The app still has its user and token when it sends the
  // request.
  await sandbox.control('POST', '/sessions/end', { username: 'ana.roca' });
  await ask(0);
  await press('Si');
  await arrivesAt('Home');
  await screen.findByText(/^Tu sesión venció/);
  expect(store.getState().auth).toMatchObject({ isLoggedIn: false, user: null });
});

test('a refusal is told once and leaves the registration as it was', async () => {
  await ask(0);
  await press('No');
  // Answering "No" must not send anything.
  expect(await sent('/cancels')).toEqual([]);

  // The pages that were opened load her numbers. Wait for them, because they change the state too.
  await waitFor(() => expect(store.getState().auth.statsPrivate).not.toBeNull());
  const before = store.getState().auth;
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  await sandbox.answer('*/authentication/cancels', { status: 500 });
  await ask(0);
  await press('Si');
  // `Validate` has two cancel buttons, so the length makes sure that the message doesn't appear
  // twice.
  expect(await screen.findAllByText('Error cancelando nuevo registro. Vuelve a intentarlo')).toHaveLength(1);
  expect(currentRoute()?.name).toBe('Validate');
  // `status` is set to null on both sides, which leaves it out of the comparison. Everything else
  // in the state has to be unchanged.
  expect({ ...store.getState().auth, status: null }).toEqual({ ...before, status: null });
});
