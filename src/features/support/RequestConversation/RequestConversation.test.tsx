/*
 * Runs the whole screen against a sandbox server. Each test signs in as the buyer, picks a ticket
 * by its status and opens it. Planned answers make requests fail or hold them back until sendLate,
 * which puts the replies, reloads and navigation into a known order.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { TicketRecord } from '~/base/records/support';
import { currentRoute, openNew } from '~/navigation/navigation';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, enter, open } = withScreen('RequestConversation');

/**
 * Asks the service anew at each call, so it tells the present status of the tickets. It throws if
 * no ticket has that status.
 */
async function ticketIn(status: TicketRecord['status']) {
  const { requests } = await bodyOf(userService.getTickets(store.getState().auth.user!));
  return requests.find((ticket) => ticket.status === status)!.id;
}
const send = () => screen.getByRole('button', { name: 'Enviar' });
const typed = () => screen.getByLabelText('Tu consulta').props.value as string;

test('a failed reply stays in its box; a sent one also loads new comments; solving leads to the list', async () => {
  await enter('buyer');
  const id = await ticketIn('open');
  await open({ ticketId: id });
  await screen.findByText('Abierto');
  await screen.findByText(/Guardá el resumen/);
  // Three spaces are trimmed to nothing, so they don't count as a reply.
  await type('Tu consulta', '   ');
  expect(send()).toBeDisabled();

  await type('Tu consulta', 'Sigue igual');
  await sandbox.answerOnce('*/tickets/comments*', { status: 500 });
  await press('Enviar');
  await screen.findByText('Ups!');
  await press('OK');
  expect(typed()).toBe('Sigue igual');
  // This comment is added behind the screen's back, so it can appear only if sending a reply also
  // loads the comments again.
  await sandbox.control('POST', `/tickets/${id}/comments`, { comment: 'Ya lo vemos' });
  await press('Enviar');
  await screen.findByText('Ya lo vemos');
  await screen.findByText('Sigue igual');
  expect(typed()).toBe('');

  // A success status without a body counts as a failure here, because closing needs the changed
  // ticket from the answer. The answer is used once, so the second press succeeds.
  await sandbox.answerOnce('*/tickets/closes*', { status: 204 });
  await press('Marcar como resuelto');
  await screen.findByText('Ups!');
  await press('OK');
  await press('Marcar como resuelto');
  await arrivesAt('MyRequests');
  await screen.findAllByText('Resuelto');
});

// A server error, a list in place of a ticket and a cut answer must all lead to the same button
// for trying again.
test.each([{ status: 500 }, { status: 200, body: '[]' }, { status: 'cut' }])(
  'a ticket that fails to load can be requested again: %j',
  async (answer) => {
    await enter('buyer');
    const id = await ticketIn('solved');
    await sandbox.answerOnce('*/ticket/info*', answer);
    await open({ ticketId: id });
    await screen.findByText('Reintentar');
    await press('Reintentar');
    await screen.findByText('Listo, ya podés entrar con el mail nuevo.');
    // With text in the box, only the solved ticket can be the reason that sending is disabled.
    await type('Tu consulta', 'Gracias');
    expect(send()).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Resuelto' })).toBeDisabled();
  },
);

test('comments stay if they cannot be loaded again, and a solved ticket shows that after going back', async () => {
  await enter('buyer');
  await open({ ticketId: await ticketIn('open') });
  await screen.findByText(/Guardá el resumen/);
  // Only GET requests fail from here on, so the reply can still be sent.
  await sandbox.answer('*/ticket/*', { method: 'GET', status: 404 });
  // These characters have a meaning in HTML and must still show as they were typed.
  await type('Tu consulta', '1 < 2 & 3');
  await press('Enviar');
  await screen.findByText('1 < 2 & 3');
  screen.getByText(/Guardá el resumen/);
  await waitFor(() => expect(typed()).toBe(''));
  await press('Marcar como resuelto');
  await arrivesAt('MyRequests');
  // Loading the ticket would still fail, so the solved status must come from the answer to closing
  // it.
  await goBack();
  await arrivesAt('RequestConversation');
  expect(screen.getByRole('button', { name: 'Resuelto' })).toBeDisabled();
});

test('a reply stays although the comments that were on their way do not have it', async () => {
  await enter('buyer');
  const id = await ticketIn('open');
  await open({ ticketId: id });
  await screen.findByText(/Guardá el resumen/);
  await sandbox.control('POST', `/tickets/${id}/comments`, { comment: 'Ya lo vemos' });
  // Holds back one load of the comments, so that the second reply is sent while that load is on
  // its way.
  await sandbox.answerOnce('*comments?ticket_id=*', { method: 'GET', after: true, delay: HELD });
  for (const text of ['Uno', 'Dos']) {
    await type('Tu consulta', text);
    await press('Enviar');
    await screen.findByText(text);
  }
  await sandbox.sendLate();
  await screen.findByText('Ya lo vemos');
  // Doesn't wait: the reply must be there at the moment when the late comments are.
  screen.getByText('Dos');
});

test('a ticket over another one shows its own comments and is the one that is solved', async () => {
  await enter('buyer');
  const [lower, upper] = [await ticketIn('open'), await ticketIn('new')];
  // Keeps the comments of the lower ticket back until the upper one is open, so they arrive while
  // it is covered.
  await sandbox.answer(`*comments?ticket_id=${lower}`, { delay: HELD });
  await open({ ticketId: lower });
  await act(async () => openNew('RequestConversation', { ticketId: upper }));
  await screen.findByText(/Pregunté a los vecinos & tampoco/);
  await sandbox.sendLate();
  // The lower screen is hidden under the upper one, so the query has to include hidden elements.
  await screen.findByText('Abierto', { includeHiddenElements: true });
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ ticketId: upper }));
  expect(screen.getAllByText(/Pregunté a los vecinos/)).toHaveLength(1);
  await press('Marcar como resuelto');
  await arrivesAt('MyRequests');
  // The lower ticket is still the open one, so it was the upper one that was solved.
  expect([await ticketIn('open')]).toEqual([lower]);
});

test('solving a ticket does not navigate if the user has opened another page meanwhile', async () => {
  await enter('buyer');
  await open({ ticketId: await ticketIn('open') });
  await screen.findByText('Abierto');
  await sandbox.answer('*/tickets/closes*', { delay: HELD });
  await press('Marcar como resuelto');
  await act(async () => openNew('NewRequest'));
  await arrivesAt('NewRequest');
  await sandbox.sendLate();
  // Waits until the store shows the change. Without this, the route would be checked before the
  // late answer could have any effect on it.
  await waitFor(() => expect(store.getState().tickets.didComment).toBe(true));
  expect(currentRoute()?.name).toBe('NewRequest');
});
