/*
 * Covers what users write to each other and to the help desk, and their alerts, as a table for
 * testDeeds; a longer test then follows a reply and a ticket with photos through lost responses.
 * The prepare steps look up a thread, a ticket or an alert of the signed-in user and return the
 * function that sends the change. The user is read from the store at that moment, so the lookups
 * work only after sign-in.
 */
import { bodyOf } from '~/testing/answers';
import { testDeeds } from '~/testing/deeds';
import { photo } from '~/testing/draft';
import { withServer } from '~/testing/server';
import { addAlert, deleteAlert, getAlerts } from '../alerts/creators';
import { getThread, replyTo } from '../comments/creators';
import { commentService } from '../comments/service';
import { addBuyerComment } from '../product/creators';
import { isFailure, isUnsure } from '../core/ask';
import { productService } from '../product/service';
import { addTicket, addTicketComment, closeTicket } from '../tickets/creators';
import { ticketsService } from '../tickets/service';
import { userService } from '../users/service';

const server = withServer();
const { enter, sandbox, store } = server;
const { dispatch } = store;

/**
 * Reads the user when it is called, so it can't run before sign-in. The account needs at least one
 * open ticket: otherwise find gives undefined, and the callers fail as they take the id out of it.
 */
const openTicket = async () => {
  const { requests } = await bodyOf(userService.getTickets(store.getState().auth.user!));
  return requests.find(({ status }) => status === 'open')!;
};

testDeeds(server, {
  'a seller answers a question': {
    as: 'seller',
    call: { method: 'POST', path: '/comments/*/comments' },
    prepare: async () => {
      const { comments } = await bodyOf(commentService.getSellerMessages(store.getState().auth.user!));
      // Only a question about a product that is still live will do; the first one in the list may
      // belong to another.
      const { id } = comments.find(({ product }) => product.status === 'STATUS_LIVE')!;
      // replyTo takes the whole thread and not just its id, so the thread is loaded here, ahead of
      // the deed.
      const thread = (await getThread(id)).body!;
      return () => dispatch(replyTo(thread, 'Sí, ¡está! 😀'));
    },
    repeats: true,
  },
  'a question about a product': {
    as: 'buyer',
    call: { method: 'POST', path: '/products/*/comments' },
    prepare: async () => {
      const { items } = await bodyOf(productService.getProducts('?pageSize=1'));
      return () => dispatch(addBuyerComment(items[0]!.id, { comment: '¿Sigue a la venta?' }));
    },
    repeats: true,
  },
  'a new ticket': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets' },
    // Nothing has to be looked up, so prepare returns the sending function at once. The text holds
    // an ampersand, a less-than sign, a line break and Spanish punctuation, which a careless
    // encoding or comparison would change.
    prepare: async () => () =>
      dispatch(addTicket('Pago & envío', 'Hola\n<3 ¿están?', 'No Aplica', 'otro', [])),
  },
  'a reply to the help desk': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/comments' },
    prepare: async () => {
      const { id, requester_id } = await openTicket();
      return () => dispatch(addTicketComment('Sigue igual:\n1 < 2 & 3', id, [], requester_id));
    },
    repeats: true,
  },
  'a ticket is closed': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/closes' },
    prepare: async () => {
      const { id } = await openTicket();
      return () => dispatch(closeTicket(id));
    },
  },
  'an alert for new products': {
    as: 'buyer',
    call: { method: 'POST', path: '/alerts' },
    prepare: async () => {
      const none = { sub_sub_category: [], size: [], condition: [], promo: [], shipping: [], role: [] };
      const filters = {
        ...none,
        category: '',
        brand: [],
        followings: 0,
        tags: [],
        color: [],
        minPrice: '77',
      };
      // The `as const` keeps the type of frequency at the literal 24; without it the property
      // would widen to number.
      const alert = { user: store.getState().auth.user!, alias: 'Del día', frequency: 24 as const, filters };
      // addAlert also takes the alerts that exist already, so they are read before the deed and
      // stay the same list however often the returned function is called.
      const others = (await getAlerts(alert.user)).body!;
      return () => addAlert(alert, others);
    },
    repeats: true,
  },
  'an alert is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '/alerts/*' },
    prepare: async () => {
      const user = store.getState().auth.user!;
      const [alert] = (await getAlerts(user)).body!;
      return () => deleteAlert(user, alert!.id);
    },
  },
});

test('photos that are added after a lost response are not dropped, and no second ticket is created', async () => {
  await enter('buyer');
  const files = [{ uri: photo, name: 'a.png', type: 'image/png' }];
  const { id, requester_id } = await openTicket();
  // A function and not a value, because the list is read twice: once before the network is cut and
  // once at the end.
  const tickets = async () => (await bodyOf(userService.getTickets(store.getState().auth.user!))).requests;
  const before = await tickets();
  const reply = (photos: typeof files) => dispatch(addTicketComment('Sigue igual', id, photos, requester_id));
  const create = (photos: typeof files) => dispatch(addTicket('Pago', 'Hola', 'No Aplica', 'otro', photos));

  // With `after` the server still carries out the POST and only the response is lost. The next
  // line cuts the reads too, so the app can't look up what became of it.
  await sandbox.answer('/tickets*', { method: 'POST', status: 'cut', after: true });
  await sandbox.answer('*', { method: 'GET', status: 'cut' });
  // The fragment makes this a different uri for the same picture, so the ticket is first sent with
  // a photo that the later call does not have.
  const other = [{ ...files[0]!, uri: `${photo}#other` }];
  // The awaits in the array run one after the other: the reply is sent first, then the ticket.
  expect([isUnsure(await reply([])), isUnsure(await create(other))]).toEqual([true, true]);
  await sandbox.answerAsUsual();
  // The text on the server is the same, but it is the reply without photos.
  await sandbox.answerOnce('/tickets/comments', { method: 'POST', status: 'cut' });
  // The reads work again, so the app can see the earlier reply with the same text. It must not
  // take that for this one, which has a photo: the result is a plain failure, neither done nor
  // unsure.
  expect(isFailure(await reply(files))).toBe(true);
  expect(addTicketComment.done.match(await reply(files))).toBe(true);
  // This ends as done although the first try already created the ticket; the count below shows
  // that no second one came of it.
  expect(addTicket.done.match(await create(files))).toBe(true);

  const { comments } = await bodyOf(ticketsService.getComments(id));
  // The last two comments are the reply without photos, which got through although its response
  // was lost, and the reply with one photo. A dropped photo would give [0] at the end, a reply
  // sent twice would give [1, 1].
  expect(comments.slice(-2).map(({ attachments }) => attachments.length)).toEqual([0, 1]);
  expect(await tickets()).toHaveLength(before.length + 1);
  // The existing ticket was sent with the other photo, so those of the last call are not on it,
  // and the state records that.
  expect(store.getState().tickets.lacksFiles).toBe(true);
});
