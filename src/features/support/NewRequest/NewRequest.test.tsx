/*
 * Drives the new ticket page through the whole app against the sandbox server. The first test goes
 * in one pass from refused input, through failed requests, to a ticket whose creation the app
 * can't confirm, and its steps build on each other: the typed texts and the picked file must
 * survive from one step to the next. The second checks that the parameters of a link reach the
 * form.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { pickFiles } from '~/blocks/attachments/pickFiles';
import { unsureText } from '~/base/errorTexts';
import { currentRoute } from '~/navigation/navigation';
import * as platformFile from '~/platform/file';
import { arrivesAt, pick, press, type, withScreen } from '~/testing/app';

jest.mock('~/blocks/attachments/pickFiles', () => ({ pickFiles: jest.fn() }));

const { sandbox, enter, open, sent } = withScreen('NewRequest');

// Appends a Blob of four characters instead of reading the file from the phone. That is where the
// `size: 4` expected further down comes from.
jest.spyOn(platformFile, 'addFile').mockImplementation((form, part, { type: kind, name }) => {
  form.append(part, new Blob(['%PDF'], { type: kind }), name);
  return Promise.resolve();
});
// The app logs a warning when a ticket can't be created.
jest.spyOn(console, 'warn').mockImplementation();
afterAll(() => jest.restoreAllMocks());

const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;
/**
 * Only the POSTs count, because the tickets are also read from a path that contains `/tickets`.
 */
const asked = async () =>
  (await sandbox.requests('/tickets')).filter(({ method }) => method === 'POST').map(({ path }) => path);

test('a ticket that cannot be created keeps its texts; once created, its conversation opens with a notice', async () => {
  await enter('buyer');
  await open();
  await pick('Cuál es el motivo', 'Otra consulta');
  await press('Crear ticket');
  screen.getByText('El asunto es obligatorio');
  screen.getByText('La descripción es obligatoria');
  screen.getByText('El número de pedido es obligatorio');
  await type('N° de Pedido', '1234567');
  await press('Crear ticket');
  screen.getByText('El número de pedido debe tener 8 dígitos');
  // The errors so far were found on the phone, so nothing may have been sent yet.
  expect(await asked()).toEqual([]);

  await type('N° de Pedido', '10022980');
  await type('Asunto (Título Breve)', 'Pago');
  await type('Descripción', ' Hola?\n#1 ');
  const file = { uri: 'file:///a.pdf', name: 'a.pdf', type: 'application/pdf' };
  jest.mocked(pickFiles).mockResolvedValueOnce([file]);
  await press(/Querés agregar un adjunto/);

  // A 201 and a 200 with an empty body have to fail just like a 500 or a broken connection:
  // without the expected answer, the app can't treat the ticket as created.
  for (const answer of [{ status: 500 }, { status: 201 }, { status: 'cut' }, { status: 200, body: {} }]) {
    await sandbox.answerOnce('*/tickets?*', { method: 'POST', ...answer });
    await press('Crear ticket');
    await screen.findByText('Error al crear consulta');
    await press('OK');
    expect(valueOf('Descripción')).toBe(' Hola?\n#1 ');
  }
  // The picked file has survived the four failures as well.
  screen.getByText('Querés agregar un adjunto? (1)');

  // The help desk creates the ticket, but the connection breaks before the app knows that. Then the user adds a file.
  await type('Asunto (Título Breve)', 'Pago & envío');
  await sandbox.answer('*/tickets?*', { method: 'POST', after: true, status: 'cut' });
  // The first attempt to read the tickets after the broken POST fails too, so the app can't find
  // out whether the ticket exists and has to show `unsureText`. This rule holds once, so later
  // reads get through.
  await sandbox.answerOnce('*/tickets*', { method: 'GET', status: 'cut' });
  await press('Crear ticket');
  await screen.findByText(unsureText);
  await press('OK');
  jest.mocked(pickFiles).mockResolvedValueOnce([{ ...file, uri: 'file:///b.pdf' }]);
  await press(/Querés agregar un adjunto/);
  await press('Crear ticket');
  await arrivesAt('RequestConversation');
  await screen.findByText('Recibimos tu consulta');
  screen.getByText(/^Nos falta alguno de tus adjuntos/);
  // The `&` of the subject becomes `%26`, and the line break and `#` of the description become
  // `%0A%23`; unescaped, they would cut the query short. The spaces around the description are
  // sent as typed.
  const query = 'subject=Pago%20%26%20env%C3%ADo&comment=%20Hola%3F%0A%231%20&order=10022980&option=otro';
  expect((await asked()).at(-1)).toBe(`/tickets?${query}`);
  // The last ticket sent has `a.pdf` alone. The second press therefore led to the ticket that
  // already existed, and `b.pdf` is the attachment that the notice misses.
  expect((await sent('/tickets?')).at(-1)).toMatchObject({ attachments: [{ name: 'a.pdf', size: 4 }] });
  await press('Ok');
  await screen.findByText('Hola? #1', { exact: false });
  expect(currentRoute()?.params).toMatchObject({ ticketId: [expect.any(Number)] });
});

// The link's `subject` is the value of a reason, not the text of the subject field. It has no
// order, so that field starts empty and is still required.
test('a link fills in the reason', async () => {
  await enter('buyer');
  await open({ screen: 'NewRequest', params: { subject: 'compra_pago' } });
  await screen.findByRole('button', { name: /Tengo un problema con un pago/ });
  expect(valueOf('N° de Pedido')).toBe('');
  await press('Crear ticket');
  await waitFor(() => screen.getByText('El número de pedido es obligatorio'));
});
