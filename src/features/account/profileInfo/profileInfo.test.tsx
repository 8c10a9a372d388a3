/*
 * Tests the page of private data: the rules for names, when names are saved, failed requests, the
 * PIN step and the data that can be set once. `rename` plays a whole edit, from the button to the
 * loss of focus. `names` reads the requests that were sent, so a test can also prove that nothing
 * was sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, navigate, resetTo } from '~/navigation/navigation';
import { arrivesAt, press, type, withScreen } from '~/testing/app';
import { nameProblem } from './nameProblem';

const { sandbox, store, sent, enter, open } = withScreen('profileInfo');

const start = async (key?: string) => {
  await enter(key);
  await open();
  await screen.findByText('Estos datos son privados');
};
const value = (label: string) => screen.getByLabelText(label).props.value as string;
/**
 * The edit button has to come first, since the field is disabled until then. The blur is fired by
 * hand because it is what starts the saving.
 */
const rename = async (label: string, text: string) => {
  await press(`Cambiar ${label}`);
  await type(label, text);
  await act(async () => void fireEvent(screen.getByLabelText(label), 'blur', {}));
};
/**
 * Keeps only the bodies that contain `firstName`, so other requests to the same path don't count.
 * The `?? ''` covers requests without a body, for which `JSON.stringify` would return undefined.
 */
const names = async () =>
  (await sent('/users/')).filter((body) => JSON.stringify(body ?? '').includes('firstName'));

// Lengths are measured after trimming: "  a  " counts as 1 character and is refused, and 21
// letters are one over the limit.
test.each([
  ['', 'El nombre debe tener al menos 2 caracteres'],
  ['  a  ', 'El nombre debe tener al menos 2 caracteres'],
  ['a'.repeat(21), 'El nombre debe tener como máximo 20 caracteres'],
  ['An4', 'El nombre debe contener solo letras'],
  ['  Ana  ', undefined],
  ['María José', undefined],
  ["Müller-O'Neil", undefined],
])('the name "%s": %s', (name, problem) => {
  expect(nameProblem('nombre', name)).toBe(problem);
});

test('a name is saved when its field loses the focus, and an invalid other name is never sent with it', async () => {
  await start();
  const { firstname } = store.getState().auth;
  await rename('Nombre', 'An4');
  await screen.findByText('El nombre debe contener solo letras');
  await press(/Uuups!/);
  expect(value('Nombre')).toBe(firstname);
  expect(await names()).toEqual([]);

  // The refused "An4" has been dropped, so the stored first name goes along. The spaces around
  // "Pérez" are sent as typed, because trimming serves only the check.
  await rename('Apellido', ' Pérez ');
  await screen.findByText('Cambiaste tu Apellido!');
  expect(await names()).toEqual([{ firstName: firstname, lastName: ' Pérez ' }]);
  await press(/Woohoo!/);

  // Writing the name that is already stored sends nothing: the count stays at 1. The return of the
  // edit button shows that the saving is over.
  await rename('Nombre', firstname!);
  await waitFor(() => screen.getByRole('button', { name: 'Cambiar Nombre' }));
  expect(await names()).toHaveLength(1);
});

// In both cases the user leaves without a blur from the test, so the saving has to start from the
// page going out of view.
test.each([
  ['opens another page', () => navigate('Settings')],
  ['closes the page', () => resetTo({ name: 'App' })],
])('a name is also saved when the user %s, and an invalid one is reported there', async (_, go) => {
  await start();
  await press('Cambiar Apellido');
  await type('Apellido', 'Pérez');
  await act(async () => go());
  await waitFor(() => expect(store.getState().auth.surname).toBe('Pérez'));

  await open();
  await press('Cambiar Apellido');
  await type('Apellido', 'P');
  await act(async () => go());
  await screen.findByText(/^El apellido debe tener al menos/);
  // The one request is the earlier "Pérez"; "P" was refused before anything was sent.
  expect(await names()).toHaveLength(1);
});

test.each([
  ['refused', { status: 400 }],
  ['not answered', { status: 'cut' }],
  ['answered with nonsense', { body: {} }],
])('after a name that was %s its field shows the old one, and it can be sent again', async (_, rule) => {
  await start();
  const { firstname } = store.getState().auth;
  // Limited to PATCH, so that loading the user is not affected. An empty body comes with a good
  // status but must still count as a failure.
  await sandbox.answerOnce('/users/*', { method: 'PATCH', ...rule });
  await rename('Nombre', 'Ana');
  await waitFor(() => screen.getByRole('button', { name: 'Cambiar Nombre' }));
  await screen.findByText('Algo salió mal. Vuelve a intentarlo.');
  await press(/Uuups!/);
  expect(screen.queryByText(/Woohoo/)).toBeNull();
  expect(value('Nombre')).toBe(firstname);
  await rename('Nombre', 'Ana');
  await screen.findByText('Cambiaste tu Nombre!');
});

test.each([
  ['celular', { validatePhone: true }, 'celular'],
  ['mail', { validatePhone: false }, 'mail'],
])('before the user enters another %s, a PIN goes to the present one', async (name, asked, field) => {
  await start();
  const { email, phone } = store.getState().auth.statsPrivate!;
  // Only the first request fails. The second press on "Enviar pin" works because the dialog comes
  // back once the error is closed.
  await sandbox.answerOnce('*/accounts/validations', { status: 500 });
  await press(`Cambiar ${name}`);
  await press('Enviar pin');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await press('Enviar pin');
  await arrivesAt('Validate');
  expect((await sent('/accounts/validations')).at(-1)).toEqual({ email, ...asked });
  // The route carries only the contact that is being changed, with null for the other, while the
  // request sends the e-mail in both cases.
  const contact = name === 'mail' ? { email, phone: null } : { email: null, phone };
  expect(currentRoute()?.params).toMatchObject({ ...contact, field, firstPinAction: true, config: true });
});

test('data that can be set only once has a button only while it is missing', async () => {
  await start('newcomer');
  for (const name of ['Registrar CUIT o CUIL', 'Elegir género']) screen.getByRole('button', { name });
  await press('Elegir fecha de nacimiento');
  await arrivesAt('PersonalSetup');
  expect(currentRoute()?.params).toMatchObject({
    editBirthDate: true,
    editGender: false,
    editSubCats: false,
  });
});
