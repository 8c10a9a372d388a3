/*
 * Tests the partner state through its creators. One test gives actions straight to the reducer;
 * the others sign a supplier in to a store, tell the sandbox how to answer an address, dispatch
 * creators and then look at the state, the result or the reported failures. An answer has to be
 * set before the request that needs it is sent. Several tests start a request without awaiting it,
 * so that its response arrives after a later action.
 */
import { waitFor } from '@testing-library/react-native';
import type { PartnerMessageRecord, PartnerRecord } from '~/base/records/partner';
import { agreementOf } from '~/testing/agreements';
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { accountNow } from '../auth/now';
import { isFailure } from '../core/ask';
import { watchFailures } from '../core/failure';
import { configureStore } from '../store';
import * as chat from './chatCreators';
import { supplierDropout } from './creators';
import { approveSupplier, createNoticeProposal, endRelation, getPartnerRelations } from './relationCreators';
import { getSupplierSales } from './salesCreators';
import { partnerSlice } from './slice';
import { FETCH_BUTTON, initialPartner } from './state';

const sandbox = withSandbox();

/**
 * The id is also the minute, so a higher id is a later message. It must be a single digit, since
 * it follows a 0. Message 3 is from 14:03 at -03:00, which is the 17:03 UTC that the tests pass as
 * `datetime`.
 */
const message = (id: number) =>
  ({ id, comment: '', date_created: `2026-03-05T14:0${id}:00.120-03:00` }) as PartnerMessageRecord;

/**
 * `state` is a function because the partner state has to be read again after each dispatch.
 */
async function member() {
  const store = configureStore();
  await signIn(store, sandbox, 'supplier');
  return { ...store, state: () => store.getState().partner };
}

test('sent and fetched messages appear once and in order; responses for another chat are ignored', async () => {
  const { dispatch, state } = await member();
  // Shows the button row as 0, so that its place can be checked along with the ids.
  const rows = () => state().comments.map((row) => (row === FETCH_BUTTON ? 0 : row.id));
  const page = (...ids: number[]) => ({ body: { messages: ids.map(message), hasNextPage: true } });
  await sandbox.answer('/partners/1/relation/messages?&pageSize=10', page(3, 1));
  // Chat 2 fails to load, so any row seen after it is opened could only come from chat 1.
  await sandbox.answer('/partners/2/relation/messages?&pageSize=10', { status: 500 });
  await dispatch(chat.getPartnerRelationsMessages(1));
  // Message 5 comes twice, here and as the response to the post, and the list here is newest
  // first. With 3 and 1 from the page, the rows must still end up as 1, 3, 5, 6 below the button.
  await sandbox.answer('/partners/1/relation/latest/*', { body: [message(6), message(5)] });
  await sandbox.answer('/partners/1/messages', { body: message(5) });
  await dispatch(chat.getLatestMessages(1, '2026-03-05T17:03:00.120Z'));
  await dispatch(chat.postPartnerMessage(1, { comment: 'Hola' }));
  expect(rows()).toEqual([0, 1, 3, 5, 6]);

  // Not awaited, so chat 2 is opened while this request for chat 1 is still under way. Neither its
  // response nor the later post to chat 1 may add a row, and `hasNextPage` must not keep the true
  // of chat 1.
  const late = dispatch(chat.getLatestMessages(1, '2026-03-05T17:03:00.120Z'));
  await dispatch(chat.getPartnerRelationsMessages(2));
  await late;
  await dispatch(chat.postPartnerMessage(1, { comment: 'Hola' }));
  expect([rows(), state().hasNextPage]).toEqual([[], false]);
});

test('a chat reports a failure when it is opened, but not while it looks for new messages', async () => {
  const { dispatch } = await member();
  const heard: unknown[] = [];
  const stop = watchFailures(({ status }) => {
    heard.push(status);
    return true;
  });
  await sandbox.answer('/partners/1/relation/*', { status: 503 });
  // This request and the next are sent with `quiet`, so their 503 must not reach the watcher. The
  // request that opens the chat lacks it and is heard.
  await chat.getLastMessageDate(1);
  await dispatch(chat.getLatestMessages(1, '2026-03-05T17:03:00.120Z'));
  expect(heard).toEqual([]);
  await dispatch(chat.getPartnerRelationsMessages(1));
  expect(heard).toEqual([503]);
  stop();
});

test('a decision updates the counts of agreements, also if the response has no counts', () => {
  const partner = { id: 1 } as PartnerRecord;
  const counts = { active_relations: 4, pending_relations: 0, pending_contract: 2 };
  const approved = partnerSlice(
    initialPartner,
    approveSupplier.done({ payload: { ...partner, relations_total: counts } }),
  );
  expect(approved.relationsTotal).toEqual({ activeRelations: 4, pendingRelations: 0, pendingContract: 2 });
  // This payload has no `relations_total`, so the counts come from the state: 4 active agreements
  // less the ended one make 3.
  const ended = partnerSlice(approved, endRelation.done({ payload: partner }));
  expect(ended.relationsTotal).toEqual({ activeRelations: 3, pendingRelations: 0, pendingContract: 2 });
});

test('only the last request for agreements counts, and a late page of sales is not added to a new list', async () => {
  const { dispatch, state } = await member();
  const relation = (id: number) => ({
    id,
    status: 'STATUS_SIGNED',
    supplier: {},
    reseller: {},
    partner_notices: [],
    disputes: [],
  });
  // The delay makes the first request answer after the second. Agreement 1 then arrives last, and
  // must not replace agreement 2.
  await sandbox.answer('/partners/1/relations?&status[]=STATUS_PENDING&query=', {
    body: [relation(1)],
    delay: 60,
  });
  await sandbox.answer('/partners/1/relations?&query=', { body: [relation(2)] });
  await Promise.all([
    dispatch(getPartnerRelations(1, { status: ['STATUS_PENDING'] })),
    dispatch(getPartnerRelations(1)),
  ]);
  expect(state().partnerRelations.map(({ id }) => id)).toEqual([2]);

  const sales = (from: number, count: number) => ({
    body: Array.from({ length: count }, (_, i) => ({ product_id: from + i })),
  });
  await sandbox.answer('/suppliers/1/sales?page=1&limit=10', sales(1, 10));
  await sandbox.answerOnce('/suppliers/1/sales?page=2&limit=10', sales(11, 3));
  // The same address gets two single answers: the first serves the normal load of page 2, the
  // second is held until `sendLate`.
  await sandbox.answerOnce('/suppliers/1/sales?page=2&limit=10', { ...sales(11, 3), delay: HELD });
  await dispatch(getSupplierSales(1));
  await dispatch(getSupplierSales(1, 2));
  expect(state().supplierSales).toHaveLength(13);
  // Page 2 is still on its way when page 1 is loaded anew. If its 3 products were added after all,
  // the list would have 13 and not 10.
  const late = dispatch(getSupplierSales(1, 2));
  await dispatch(getSupplierSales(1, 1));
  await sandbox.sendLate();
  await late;
  expect(state().supplierSales).toHaveLength(10);
});

test('the panel shows what has become of an agreement, also if the member has left the page that changed it', async () => {
  const store = configureStore();
  await signIn(store, sandbox, 'supplier');
  const { id } = await agreementOf(store, 'STATUS_SIGNED', true);
  await store.dispatch(createNoticeProposal(id, { quantity: '37' }));
  const now = () => store.getState().partner.partnerRelations.find((relation) => relation.id === id);
  // The creator doesn't wait for the reload of the agreements that it starts after a success, so
  // the new proposal may show up only some time after the dispatch has ended.
  await waitFor(() => expect(now()?.partner_notices.at(-1)).toMatchObject({ quantity: 37 }));
});

test('leaving the programme succeeds only with status 204', async () => {
  const { dispatch } = await member();
  const { partner } = await dispatch(accountNow());
  const leave = () => dispatch(supplierDropout(partner!.id, { reason: 'X' }));
  await sandbox.answerOnce('/suppliers/*/dropouts', { status: 200, body: {} });
  expect(isFailure(await leave())).toBe(true);
  // The single answer with status 200 is used up by the first try, so the second one gets this
  // 204.
  await sandbox.answer('/suppliers/*/dropouts', { status: 204 });
  expect(isFailure(await leave())).toBe(false);
});
