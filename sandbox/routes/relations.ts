/*
 * Covers the life of a relation between a supplier and a reseller: approving, signing, changing
 * and ending it, announcing and confirming deliveries, and the chat. Most handlers first find the
 * relation for the caller through `ownRelation` or, from a notice, through `relationOf`, and then
 * hand it to a programme function that does the work. Where a step belongs to one party, the
 * handler names that side in the lookup: resellers approve, reject and confirm, suppliers propose,
 * dispatch and ask for changes.
 */
import { member } from '../core/call';
import { file, filled, id, integer, like, list, moment, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { says } from '../data/search';
import { readPage, readSince, write } from '../programme/chat';
import { confirm, dispatch, propose } from '../programme/deliveries';
import { ownMember, ownRelation, relationOf } from '../programme/find';
import { documentOf, partnerMessageRecord, partnerRecord, relationRecord } from '../programme/records';
import { approve, change, dispute, end, reject, relationsOf, sign } from '../programme/relations';
import { stamp } from '../core/clock';

/**
 * Shared by ending, changing and disputing a relation.
 */
const farewell = { reason: filled, partnerFeedback: text };
const quantity = integer(1, 10_000);

/** What suppliers and resellers agree on, hand over and write to each other. */
export const relations = [
  member(
    'GET /partners/{id}/relations',
    { query: { status: optional(list(text)), query: optional(text) } },
    ({ me, market, path, query }) => {
      const fits = says(query.query ?? '');
      // A missing or empty list of statuses lets each relation through. The search covers the code
      // and both usernames, so either party can be found by name. The filters return new arrays,
      // so the sort, newest first, doesn't reorder the list from relationsOf.
      return relationsOf(market, ownMember(me, path.id))
        .filter(({ status }) => !query.status?.length || query.status.includes(status))
        .filter(({ code, supplier, reseller }) =>
          fits(`${code} ${supplier.user.username} ${reseller.user.username}`),
        )
        .sort((a, b) => b.created.getTime() - a.created.getTime())
        .map((relation) => relationRecord(market, relation));
    },
  ),

  member('POST /approves/{relationId}/relations', {}, ({ me, market, path }) => {
    approve(market, ownRelation(market, me, path.relationId, 'reseller').relation);
    // Made after approve, so the record shows the new state. The `!` holds only as long as
    // ownRelation throws for a member who has no partner.
    return partnerRecord(market, me.partner!, true);
  }),
  member(
    'POST /rejects/{relationId}/relations',
    { body: { reason: filled, feedback: text } },
    ({ me, market, path }) => {
      reject(market, ownRelation(market, me, path.relationId, 'reseller').relation);
      return partnerRecord(market, me.partner!, true);
    },
  ),
  member(
    'POST /signs/{relationId}/partners/{partnerId}/contracts',
    { body: { personId: text } },
    ({ me, market, path, body }) => {
      // Checks the partner id in the path; the relation itself is looked up separately below.
      ownMember(me, path.partnerId);
      const { relation, mine } = ownRelation(market, me, path.relationId);
      // The first test matters if documentOf has nothing to return: an empty personId could then
      // equal it and pass for a signature.
      if (!body.personId || body.personId !== documentOf(me)) throw refuse(400, 'This is not her document');
      // `mine` comes from the same lookup as the relation and tells sign whose signature this is.
      sign(market, relation, mine);
      return {};
    },
  ),
  member('POST /ends/{relationId}/relations', { body: farewell }, ({ me, market, path, body }) => {
    // Names no side, so this lookup isn't limited to one party, unlike the one for changes below.
    end(market, ownRelation(market, me, path.relationId).relation, body.reason);
    return partnerRecord(market, me.partner!, true);
  }),
  member('POST /changes/{relationId}/resellers', { body: farewell }, ({ me, market, path, body }) => {
    change(market, ownRelation(market, me, path.relationId, 'supplier').relation, body.reason);
    return {};
  }),
  member('POST /creates/{relationId}/disputes', { body: farewell }, ({ me, market, path, body }) => {
    dispute(ownRelation(market, me, path.relationId).relation, body.reason);
    return {};
  }),

  member(
    'POST /partners/{relationId}/notices/proposals',
    { body: { quantity } },
    ({ me, market, path, body }) => {
      propose(market, ownRelation(market, me, path.relationId, 'supplier').relation, body.quantity);
      return {};
    },
  ),
  member(
    'POST /marks/{noticeId}/partners/notices/dispatcheds',
    { body: { date: like(/^\d{4}-\d\d-\d\d$/, 'a day'), quantity } },
    ({ me, market, path, body }) => {
      // The pattern checks just the shape, so 2024-99-99 gets past it and is left to `moment`.
      // Noon at UTC-3 is 15:00 UTC, so a day such as 2024-03-05 stays the same date in both.
      const day = moment(`${body.date}T12:00:00-03:00`, 'date');
      // relationOf starts from the notice's id and gives the relation directly, so there is
      // nothing to unpack as with ownRelation.
      dispatch(market, relationOf(market, me, path.noticeId, 'supplier'), day, body.quantity);
      return {};
    },
  ),
  member('POST /approves/{noticeId}/partners/notices', {}, ({ me, market, path }) => {
    // Approving and rejecting a delivery are the same call and differ in the last argument: true
    // here, false below.
    confirm(market, relationOf(market, me, path.noticeId, 'reseller'), true);
    return {};
  }),
  member('POST /rejects/{noticeId}/partners/notices', {}, ({ me, market, path }) => {
    confirm(market, relationOf(market, me, path.noticeId, 'reseller'), false);
    return {};
  }),

  member(
    'GET /partners/{relationId}/relation/messages',
    { query: { messageId: optional(id), pageSize: optional(integer(1, 100)) } },
    ({ me, market, path, query }) => {
      const { relation, mine } = ownRelation(market, me, path.relationId);
      // Gives ten messages unless the client asks for another number, up to 100. `messageId` may
      // be left out, in which case readPage gets undefined.
      const { messages, hasNextPage } = readPage(relation, mine, query.messageId, query.pageSize ?? 10);
      return { messages: messages.map((one) => partnerMessageRecord(market, one)), hasNextPage };
    },
  ),
  member('GET /partners/{relationId}/relation/last/message', {}, ({ me, market, path }) => {
    // Takes the last entry as the latest, so the chat has to stay in order of time. An empty chat
    // gives undefined, which is sent as null.
    const last = ownRelation(market, me, path.relationId).relation.chat.at(-1);
    return { last_message_at: last ? stamp(last.at) : null };
  }),
  member(
    'GET /partners/{relationId}/relation/latest/messages',
    { query: { datetime: moment } },
    ({ me, market, path, query }) => {
      const { relation, mine } = ownRelation(market, me, path.relationId);
      // Unlike the paged route this returns a bare array, without hasNextPage.
      return readSince(relation, mine, query.datetime).map((one) => partnerMessageRecord(market, one));
    },
  ),
  member(
    'POST /partners/{relationId}/messages',
    { body: { comment: optional(text), attachment: optional(file) } },
    ({ me, market, path, body }) => {
      const { relation, mine } = ownRelation(market, me, path.relationId);
      // Both fields are optional. A missing comment is passed on as empty text, a missing
      // attachment as undefined.
      return partnerMessageRecord(market, write(market, relation, mine, body.comment ?? '', body.attachment));
    },
  ),
];
