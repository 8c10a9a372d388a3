/*
 * Takes a member through the programme for suppliers and resellers: asking to join, training,
 * pausing, leaving and reading sales. Handlers turn ids from the request into the market's own
 * records, find the caller's membership or relation, and leave the rules to the programme modules.
 * Routes with a partner id in the path go through `ownMember` with the caller. The training routes
 * that read or change progress go through `trainee` instead.
 */
import { member } from '../core/call';
import { filled, id, integer, like, list, oneOf, optional, record } from '../core/fields';
import { pageOf } from '../core/paging';
import { refuse } from '../core/refuse';
import { found } from '../data/find';
import type { Market, User } from '../data/model';
import { ownMember, ownRelation } from '../programme/find';
import { apply, askForReseller, askToLeave, dropOut, isEligible, resellersNear } from '../programme/members';
import { partnerRecord } from '../programme/records';
import { isIn, isOn } from '../programme/roles';
import { salesByMonth, salesOfMonth, suppliersSales } from '../programme/sales';
import { agreementsOf, skuRecord } from '../programme/skus';
import { evaluate, progressOf, questionRecords, watch } from '../programme/training';

/**
 * Repeated ids are dropped and the first order kept: [3, 3, 5] gives the regions 3 and 5.
 */
const regionsOf = ({ localities }: Market, ids: number[]) =>
  [...new Set(ids)].map((one) => found(localities.find((region) => region.id === one)));

/**
 * Searches just the level below the top categories, so the id of a top category or of a deeper one
 * ends in the 404. The result is a small copy that carries the parent's name, not the node of the
 * tree.
 */
function subCategory({ tree }: Market, wanted: string) {
  for (const { name, sub_categories: below } of tree) {
    const node = below.find((one) => one.id === wanted);
    if (node) return { id: node.id, name: node.name, category: { name } };
  }
  throw refuse(404, 'There is no such category');
}

const count = integer(0, 1_000_000);
const reason = { reason: filled };

/**
 * Returns the caller's partner so that handlers needn't test it for null again. Having a partner
 * isn't enough: the reseller's side must be on as well.
 */
function trainee(me: User) {
  if (!me.partner || !isOn('reseller', me)) throw refuse(403, 'Only resellers are trained');
  return me.partner;
}

/** Joining and leaving the programme, the training, and what members sell. */
export const programme = [
  member(
    'POST /suppliers/creates',
    {
      body: {
        partnerRegions: list(id),
        supplierSubcategories: list(filled),
        supplierBrands: list(record({ brand: id, stock: integer(0, 99) })),
      },
    },
    ({ me, market, body }) => {
      // The arguments are worked out first, so a category that doesn't exist throws before
      // askForReseller is called.
      const supplier = askForReseller(market, me, {
        regions: regionsOf(market, body.partnerRegions),
        brands: body.supplierBrands.map(({ brand, stock }) => {
          // The name comes from the market; the client sends just the id and the stock.
          const { name } = found(market.brands.find((one) => one.id === brand));
          return { brand: { id: brand, name }, stock };
        }),
        subCategories: body.supplierSubcategories.map((one) => subCategory(market, one)),
      });
      // Needs the supplier that askForReseller returned, so the search for resellers comes second.
      const near = resellersNear(market, supplier).map((one) => ({ id: one.id }));
      // No match is sent as null, not as an empty list.
      return { matched_partners: near.length ? near : null };
    },
  ),
  member('GET /resellers/{user}/eligibility', {}, ({ me }) => ({ isEligible: isEligible(me) })),
  member(
    'POST /resellers/creates',
    { body: { partnerRegions: list(id), resellerStock: count } },
    ({ me, market, body }) => {
      apply(market, me, regionsOf(market, body.partnerRegions), body.resellerStock);
      return {};
    },
  ),
  member('POST /suppliers/{partnerId}/dropouts', { body: reason }, ({ me, market, path, body }) =>
    dropOut(market, ownMember(me, path.partnerId), body.reason),
  ),
  member('POST /resellers/{partnerId}/dropouts', { body: reason }, ({ me, market, path, body }) =>
    dropOut(market, ownMember(me, path.partnerId), body.reason),
  ),
  member('POST /creates/{partnerId}/partners/disputes', { body: reason }, ({ me, market, path, body }) => {
    askToLeave(market, ownMember(me, path.partnerId), body.reason);
    return {};
  }),

  member('GET /partners/{id}', {}, ({ me, market, path }) =>
    partnerRecord(market, ownMember(me, path.id), true),
  ),
  member('PATCH /partners/{id}/regions', { body: { regions: list(id) } }, ({ me, market, path, body }) => {
    // Replaces the whole list of regions. If regionsOf throws, the assignment doesn't happen and
    // the old regions stay.
    ownMember(me, path.id).regions = regionsOf(market, body.regions);
    return {};
  }),
  member('POST /pauses/{partnerId}/resellers', {}, ({ me, path }) => {
    // Sets the flag rather than toggling it, so pausing twice is the same as pausing once.
    ownMember(me, path.partnerId).paused = true;
    return {};
  }),
  member('POST /unpauses/{partnerId}/resellers', {}, ({ me, path }) => {
    ownMember(me, path.partnerId).paused = false;
    return {};
  }),
  member('GET /partners/{id}/skus', {}, ({ me, market, path }) => {
    // Called for its check of the id in the path; the result isn't needed, as the agreements are
    // looked up by the member.
    ownMember(me, path.id);
    return agreementsOf(market, me).map(skuRecord);
  }),

  member('GET /resellers/trainings/videos', {}, ({ me }) => progressOf(trainee(me))),
  member(
    'POST /resellers/trainings/videos',
    { body: { index: integer(0, 99), advance: oneOf('next', 'back') } },
    ({ me, body }) => {
      const own = trainee(me);
      // Comes before progressOf, so the answer already shows this step.
      watch(own, body.index, body.advance);
      return progressOf(own);
    },
  ),
  member('GET /resellers/trainings/questions', {}, () => questionRecords),
  member(
    'POST /resellers/trainings/questions',
    { body: { answers: list(integer(0, 99)) } },
    ({ me, market, body }) => evaluate(market, trainee(me), body.answers),
  ),

  member(
    'GET /partner/reseller/sales',
    {
      query: {
        month: optional(like(/^(0[1-9]|1[0-2])$/, 'a month of two digits')),
        year: optional(like(/^\d{4}$/, 'a year')),
        supplier: optional(id),
        offset: optional(count),
      },
    },
    ({ me, market, query: { offset = 0, ...wanted } }) => {
      // Looks at roles, unlike `trainee`: a reseller who is still waiting for a match may read her
      // sales too.
      if (!me.partner || !isIn(me, 'ROLE_RESELLER', 'ROLE_RESELLER_PENDING_MATCH')) {
        throw refuse(403, 'Only for resellers');
      }
      const rows = salesByMonth(market, me.partner, wanted);
      // The offset counts pages, not rows: offset 0 is page 1 and offset 2 is page 3.
      const page = { page: offset + 1, pageSize: 10 };
      // With 25 rows, offset 1 gives 25 > 20, so there is more; offset 2 gives 25 > 30, so there
      // isn't. Exactly 20 rows end at offset 1.
      return { items: pageOf(rows, page), offset, hasMore: rows.length > (offset + 1) * page.pageSize };
    },
  ),
  member(
    'GET /partners/{relationId}/reseller/sales/details',
    { query: { month: integer(1, 12), year: integer(2000, 2100) } },
    ({ me, market, path, query }) =>
      salesOfMonth(ownRelation(market, me, path.relationId, 'reseller').relation, query.month, query.year),
  ),
  member(
    'GET /suppliers/{partnerId}/sales',
    { query: { page: optional(count), limit: optional(integer(1, 100)) } },
    ({ me, market, path, query: { page, limit = 10 } }) =>
      pageOf(suppliersSales(market, ownMember(me, path.partnerId)), { page, pageSize: limit }),
  ),
];
