/*
 * Follows one ticket from its opening with a PDF, through an answer sent by the sandbox's controls
 * and a further question, to its closing. The `id` from the first response ties the later requests
 * to it, and the steps depend on their order, because each status read is the result of the step
 * before.
 */
import type { TicketCommentRecord, TicketRecord } from '~/base/records/support';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
beforeEach(async () => {
  sandbox = await trySandbox();
});
afterEach(() => sandbox.stop());

type Opened = { request: TicketRecord };
type Comments = { comments: TicketCommentRecord[] };

test('a ticket is opened with files, gets an answer and another question, and is closed', async () => {
  const me = await sandbox.signIn('newcomer');
  // Unencoded, `&` and `#` would end the comment within the URL. The same characters show below
  // that the text comes back escaped, with `<br>` for the line break.
  const words = encodeURIComponent('Hola & chau\n<b>#1</b>');
  const form = new FormData();
  form.append('attachments[]', new File(['%PDF'], 'a.pdf', { type: 'application/pdf' }));
  const opened = await me.ask<Opened>(
    `POST /tickets?subject=Ayuda&comment=${words}&order=No%20Aplica&option=`,
    form,
  );
  expect(opened).toMatchObject({ status: 200, body: { request: { status: 'new', subject: 'Ayuda' } } });
  const { id, requester_id } = opened.body.request;
  await sandbox.ask(`POST /_sandbox/tickets/${id}/comments`, { comment: 'Hola!', files: ['jpeg'] });
  expect(await sandbox.lastMessage()).toMatchObject({ link: `/ayuda/mis-consultas/${id}` });

  const { comments } = (await me.ask<Comments>(`GET /ticket/comments?ticket_id=${id}`)).body;
  expect(comments).toMatchObject([
    { author_id: requester_id, html_body: 'Hola &amp; chau<br>&lt;b&gt;#1&lt;/b&gt;' },
    { html_body: 'Hola!', attachments: [{ content_type: 'image/jpeg' }] },
  ]);
  // The records hold absolute URLs, but `call` wants a path.
  const at = (url: string) => new URL(url).pathname;
  expect(await (await sandbox.call(at(comments[0]!.attachments[0]!.content_url))).text()).toBe('%PDF');
  const thumbnail = at(comments[1]!.attachments[0]!.thumbnails[0]!.mapped_content_url);
  expect((await sandbox.call(thumbnail)).status).toBe(401);

  const statusNow = async () =>
    (await me.ask<Opened>(`GET /ticket/info?ticket_id=${id}`)).body.request.status;
  expect(await statusNow()).toBe('pending');
  // Sent twice: it reopens the pending ticket, and gets 400 once the ticket is solved.
  const more = `POST /tickets/comments?ticket_id=${id}&comment=Sigue`;
  await me.ask(more);
  expect(await statusNow()).toBe('open');
  await me.ask(`POST /tickets/closes?ticket_id=${id}`);
  expect([await statusNow(), (await me.ask(more)).status]).toEqual(['solved', 400]);

  // Another signed-in user must not read the ticket.
  const other = await sandbox.signIn('buyer');
  expect(await other.ask(`GET /ticket/comments?ticket_id=${id}`)).toMatchObject({ status: 403 });
});
