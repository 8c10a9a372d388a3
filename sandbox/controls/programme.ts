/*
 * Declares calls that play the other party of an agreement and the staff, so that one person can
 * take a relation through its whole course. The calls use `open`, so no token is needed and
 * accounts come from the path or body. Handlers look up the account or relation in the market,
 * then hand over to the programme functions, which work on that same market. The `steps` table
 * links a step name in a request to its function.
 */
import type { PartnerSide } from '~/base/records/partner';
import { open } from '../core/call';
import { filled, flag, integer, oneOf, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { found } from '../data/find';
import type { Market, Member, Relation, User } from '../data/model';
import { isOnSale } from '../data/products';
import { sample, say } from '../programme/chat';
import { confirm, dispatch, propose } from '../programme/deliveries';
import { decideOnReseller, leave, match, resellersNear, suppliersNear } from '../programme/members';
import { tellBoth } from '../programme/news';
import { approve, finish, reject, sign } from '../programme/relations';
import { isOn } from '../programme/roles';
import { freeSku } from '../programme/skus';
import { rightAnswers } from '../programme/training';
import { likeOf } from '../seeds/past';
import { deal } from '../trade/deal';
import { theAccount } from './accounts';

/**
 * Relations beyond the 30 newest are missing from the list but can still be reached by id.
 */
const MOST_SHOWN = 30;
const side = oneOf('supplier', 'reseller');

/** The staff accept or refuse the user's request to turn her closet into a showroom. */
function decideOnShowroom(user: User, accept: boolean) {
  // The pending role goes whichever way the staff decide, so the same request can't be decided
  // twice.
  const others = user.roles.filter((role) => role !== 'ROLE_SHOWROOM_PENDING');
  user.roles = accept ? [...others, 'ROLE_SHOWROOM'] : others;
}

/**
 * Returns the reseller and the supplier to match: this user, and either the requested partner or the first
 * one near her.
 */
function matchOf(market: Market, { partner }: User, other: User | undefined): [Member, Member] {
  // `isOn` and the searches below need a partner, so a user without one is refused first.
  if (!partner) throw refuse(400, 'She is not in the programme');
  const isSupplier = isOn('supplier', partner.user);
  const near = isSupplier ? resellersNear(market, partner) : suppliersNear(market, partner);
  const wanted = found(other?.partner ?? near[0]);
  // The pair is always reseller first, supplier second, because the caller spreads it into the
  // arguments of `match`.
  return isSupplier ? [wanted, partner] : [partner, wanted];
}

/**
 * Strict comparison works because `open` has already turned a path value named "id" into a number.
 */
const theRelation = (market: Market, id: number) => found(market.relations.find((one) => one.id === id));

/**
 * The keys are also the allowed values of `step` in the request, so an entry added here is
 * accepted at once. The arrow functions other than `sign` ignore `as`.
 */
const steps: Record<string, (market: Market, relation: Relation, as?: PartnerSide) => void> = {
  approve,
  reject,
  // Without `as`, the supplier signs first and the next call signs for the reseller.
  sign: (market, relation, as = relation.signed.supplier ? 'reseller' : 'supplier') =>
    sign(market, relation, as),
  propose: (market, relation) => propose(market, relation, 10),
  dispatch: (market, relation) => dispatch(market, relation),
  confirm: (market, relation) => confirm(market, relation, true),
  // Shares `confirm` with the step above; the last argument tells acceptance from refusal.
  refuse: (market, relation) => confirm(market, relation, false),
  end: (market, relation) => finish(market, relation, 'MOTIVE_RESELLER_OTHER'),
};

/**
 * The staff decide whether a disputed agreement ends or, if it isn't disputed, whether the member who wants
 * to leave may do so.
 */
function settle(market: Market, relation: Relation, ends: boolean) {
  // A dispute goes first. If a member also wants to leave, that takes a second call, which finds
  // `disputed` false and goes on below.
  if (relation.disputed) {
    relation.disputed = false;
    if (ends) finish(market, relation);
    else tellBoth(market, relation, 'El acuerdo sigue vigente');
    return;
  }
  // The supplier is looked at first. If both want to leave and the staff say no, one call clears
  // the supplier's wish and the next the reseller's.
  const leaver = found([relation.supplier, relation.reseller].find(({ leaving }) => leaving !== null));
  if (ends) leave(market, leaver, leaver.leaving!);
  else leaver.leaving = null;
}

function sell(market: Market, relation: Relation, price?: number) {
  const { user } = relation.reseller;
  // The market must hold a product that is on sale and has a photo; the `!` relies on it.
  const model = [...market.products.values()].find((one) => isOnSale(one) && one.photos.length)!;
  // A price of 5000 sets both fields to 5000. Without one, nothing is overridden and `likeOf`
  // settles the prices.
  const prices = price ? { sellingPrice: price, originalPrice: price } : {};
  const product = likeOf(market, user, model, { relation, sku: freeSku(relation), ...prices });
  deal(market, theAccount(market, 'purchases'), [product]);
}

/** What the other party of an agreement and the staff of the programme do. */
export const programme = [
  open('GET /relations', {}, ({ market }) =>
    market.relations
      .toSorted((a, b) => b.created.getTime() - a.created.getTime())
      .slice(0, MOST_SHOWN)
      .map(({ id, status, supplier, reseller, signed, delivery, disputed }) => ({
        id,
        status,
        supplier: supplier.user.username,
        reseller: reseller.user.username,
        unsigned: (['supplier', 'reseller'] as const).filter((one) => !signed[one]),
        delivery:
          delivery && (delivery.approved ? 'confirmed' : delivery.dispatched ? 'dispatched' : 'proposed'),
        toDecide: disputed || [supplier, reseller].some(({ leaving }) => leaving !== null),
      })),
  ),
  open('POST /accounts/{account}/requests', { body: { accept: flag } }, ({ market, path, body }) => {
    const user = theAccount(market, path.account);
    // One call answers both kinds of request, the showroom first. For a user who has both open, a
    // second call reaches the reseller request, as the first removed the pending role.
    if (user.roles.includes('ROLE_SHOWROOM_PENDING')) decideOnShowroom(user, body.accept);
    else decideOnReseller(market, user, body.accept);
  }),
  open('POST /accounts/{account}/matches', { body: { with: optional(filled) } }, ({ market, path, body }) => {
    const other = body.with === undefined ? undefined : theAccount(market, body.with);
    const { id } = match(market, ...matchOf(market, theAccount(market, path.account), other));
    return { id };
  }),
  open(
    'POST /relations/{id}/steps',
    { body: { step: oneOf(...Object.keys(steps)), as: optional(side) } },
    ({ market, path, body }) => steps[body.step]!(market, theRelation(market, path.id), body.as),
  ),
  open(
    'POST /relations/{id}/messages',
    {
      body: {
        from: oneOf('supplier', 'reseller', 'system'),
        comment: optional(text),
        file: optional(oneOf('jpeg', 'pdf')),
      },
    },
    ({ market, path, body: { from, comment = 'Hola! Cómo va todo?', file } }) => {
      // The braces drop the result of `say`, so the response is an empty 204.
      say(market, theRelation(market, path.id), from, comment, file && sample(market, file));
    },
  ),
  open('POST /relations/{id}/disputes', { body: { end: flag } }, ({ market, path, body }) =>
    settle(market, theRelation(market, path.id), body.end),
  ),
  open(
    'POST /relations/{id}/sales',
    { body: { price: optional(integer(1, 99_999_999)) } },
    ({ market, path, body }) => sell(market, theRelation(market, path.id), body.price),
  ),
  open('GET /trainings/answers', {}, () => rightAnswers),
];
