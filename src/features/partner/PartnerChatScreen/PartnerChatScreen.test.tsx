/*
 * Runs the chat page against a sandbox and follows a message on its way: kept after a failure,
 * cleared once it is in the chat, and blocked while the chat isn't loaded. Polling and the period
 * in which members may write are tested too. Each test signs in, gets an agreement and opens the
 * page with it. Checks for new messages are started by hand through `look`, so a test needn't wait
 * for the timer.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import { pickFiles } from '~/blocks/attachments/pickFiles';
import * as platformFile from '~/platform/file';
import { agreementOf } from '~/testing/agreements';
import { press, type, withScreen } from '~/testing/app';

jest.mock('~/blocks/attachments/pickFiles', () => ({ pickFiles: jest.fn() }));

const { sandbox, store, enter, open, sent } = withScreen('PartnerChatScreen');

const sendButton = () => screen.getByRole('button', { name: 'Enviar' });
const typed = () => screen.getByLabelText('Tu mensaje').props.value as string;

/** Looks for new messages, which the page does every five seconds. */
let look: () => void;
// The real timer still runs; the spy only keeps the task that is given 5000 as its time. That
// number must stay equal to the polling interval of the page, or `look` is never set.
beforeEach(() => {
  // Taken before the spy is set, or the mock would call itself without end.
  const repeat = globalThis.setInterval;
  jest.spyOn(globalThis, 'setInterval').mockImplementation(((task: () => void, time?: number) => {
    if (time === 5000) look = task;
    return repeat(task, time);
  }) as typeof setInterval);
  // There is no real file behind 'file:a', so a small blob takes its place in the form.
  jest.spyOn(platformFile, 'addFile').mockImplementation((form, part, { type: kind, name }) => {
    form.append(part, new Blob(['%PDF-1.4 of a list'], { type: kind }), name);
    return Promise.resolve();
  });
});
afterEach(() => jest.restoreAllMocks());

test('a message that could not be sent returns to its field with its file, and can be sent unchanged', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED', true);
  const messages = `*/${relation.id}/messages`;
  await open({ relation, type: 'supplier' });
  // One row shows that the first load is done, so the steps below work with a loaded chat.
  await waitFor(() => expect(store.getState().partner.comments).toHaveLength(1));
  await type('Tu mensaje', '  ');
  expect(sendButton()).toBeDisabled();
  const file = { uri: 'file:a', name: 'Lista.pdf', type: 'application/pdf' };
  jest.mocked(pickFiles).mockResolvedValueOnce([file]);
  await press('Agregar adjuntos');
  await screen.findByText(file.name);

  await type('Tu mensaje', ' Mirá ');
  // Only the first attempt fails; the second one below reaches the sandbox as usual.
  await sandbox.answerOnce(messages, { method: 'POST', status: 500 });
  await press('Enviar');
  await screen.findByText('Ups!');
  await press('OK');
  expect(typed()).toBe(' Mirá ');
  screen.getByText(file.name);
  await press('Enviar');
  await screen.findByText(' Mirá ');
  expect(typed()).toBe('');
  // Now the file is part of the message.
  screen.getByRole('button', { name: 'Abrir Lista.pdf' });
  expect(screen.queryByRole('button', { name: 'Quitar adjunto' })).toBeNull();
  expect((await sent(`/${relation.id}/messages`)).at(-1)).toMatchObject({ comment: ' Mirá ' });
});

test('a message that may have been sent stays in its field until it appears in the chat', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED', true);
  await open({ relation, type: 'supplier' });
  await waitFor(() => expect(store.getState().partner.comments).toHaveLength(1));
  await type('Tu mensaje', 'Llevo dos bolsas');
  // The connection is cut after the sandbox has taken the message, so the page can't know whether
  // it was sent.
  await sandbox.answerOnce('*/messages', { method: 'POST', status: 'cut', after: true });
  // The next load of messages is cut as well, so the message can't be found until `look` runs.
  await sandbox.answerOnce('*/relation/messages*', { method: 'GET', status: 'cut' });
  await press('Enviar');
  await screen.findByText(/puede que ya esté hecho/);
  await press('OK');
  expect(typed()).toBe('Llevo dos bolsas');
  await act(async () => look());
  await screen.findByText('Llevo dos bolsas');
  await waitFor(() => expect(typed()).toBe(''));
});

test('new messages of the other member appear once, even in an empty chat; a failed check for them shows no error', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED', true);
  await open({ relation, type: 'supplier' });
  await waitFor(() => expect(store.getState().partner.comments).toHaveLength(1));
  const write = (comment: string) =>
    sandbox.control('POST', `/relations/${relation.id}/messages`, { from: 'reseller', comment });
  for (const comment of ['Hola!', 'Estás?']) {
    await write(comment);
    await act(async () => look());
    // The second check finds nothing newer and must not add the message again.
    await act(async () => look());
    await screen.findByText(comment);
  }
  // One row from the first load and one for each of the two messages.
  expect(store.getState().partner.comments).toHaveLength(3);
  await sandbox.answerOnce('*/last/message', { status: 503 });
  await act(async () => look());
  await write('Te espero');
  await act(async () => look());
  await screen.findByText('Te espero');
  expect(store.getState().modal.modals).toEqual([]);
});

test('a chat that could not be loaded can be loaded again, and nothing can be sent until then', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED');
  await sandbox.answerOnce('*/relation/messages*', { status: 500 });
  await open({ relation, type: 'supplier' });
  await screen.findByText('Reintentar');
  // With text in the field and a signed agreement, only the failed load can be what disables the
  // button.
  await type('Tu mensaje', 'Hola');
  expect(sendButton()).toBeDisabled();
  await press('Reintentar');
  await waitFor(() => expect(sendButton()).toBeEnabled());
});

test('members can write from the signatures until a week after the end of the agreement', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED');
  // Counts in hours to put the end just on either side of a week, which has 168: 6.9 days are
  // 165.6 hours and 7.1 days are 170.4.
  const ended = (days: number) => ({
    status: 'STATUS_FINISHED' as const,
    date_ended: dayjs()
      .subtract(days * 24, 'hour')
      .toISOString(),
  });
  const cases = [
    [ended(6.9), true, 'Escribí acá'],
    [ended(7.1), false, ''],
    [{ status: 'STATUS_PENDING_CONTRACT' }, false, 'Van a poder chatear una vez firmado el acuerdo'],
  ] as const;
  for (const [changes, editable, placeholder] of cases) {
    await open({ relation: { ...relation, ...changes }, type: 'supplier' });
    expect(screen.getByLabelText('Tu mensaje').props).toMatchObject({ editable, placeholder });
    // The next case renders the page again, so this one must be gone before the field is looked up
    // by its label.
    screen.unmount();
  }
});
