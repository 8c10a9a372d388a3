/*
 * Answers where parcels can go: the states and regions to choose from, the carriers for a region
 * and the branches of a carrier. The two routes for states share `localities`, which narrows the
 * market's regions to those with a suitable branch, and then reduce the result to states or to the
 * regions of one state. The others start from towns and branches directly.
 */
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { member, open } from '../core/call';
import { id, oneOf, optional, text, type Values } from '../core/fields';
import { found } from '../data/find';
import type { Market } from '../data/model';
import { carriersIn } from '../data/shipping';

const branchWanted = { carrier: optional(id), action: optional(oneOf('deliver', 'receive')) };

/**
 * All localities or, for a carrier, those where it has a branch. `action` asks for branches where sellers
 * hand parcels in, or where buyers collect them.
 */
function localities({ localities: all, branches }: Market, { carrier, action }: Values<typeof branchWanted>) {
  // Without a carrier, `action` has no effect.
  if (carrier === undefined) return all;
  // With the action 'deliver' the field read is can_deliver. Without an action, any branch of the
  // carrier will do.
  const suits = (branch: CarrierBranchRecord) =>
    branch.shipping_carrier.id === carrier && (!action || branch[`can_${action}`]);
  // The set compares objects, not ids, so a branch must refer to the same region object as the
  // market's localities do.
  const regions = new Set(branches.filter(suits).map(({ address }) => address.region));
  return all.filter((region) => regions.has(region));
}

/**
 * The list of states also drops duplicates by object, so regions of one state must share one state
 * object to give a single entry.
 */
export const places = [
  open('GET /shipping/states/list', { query: branchWanted }, ({ market, query }) => [
    ...new Set(localities(market, query).map(({ state }) => state)),
  ]),
  open('GET /shipping/states/{id}/regions', { query: branchWanted }, ({ market, path, query }) =>
    localities(market, query).filter(({ state }) => state.id === path.id),
  ),
  member(
    'GET /shipping/carriers/{regionId}/region',
    { query: { postalCode: optional(text) } },
    ({ market, path, query }) =>
      carriersIn(
        market,
        found(market.towns.find(({ region }) => region.id === path.regionId)),
        query.postalCode,
      ),
  ),
  member('GET /shipping/carriers/{carrierId}/regions/{regionId}/stores', {}, ({ market, path }) =>
    market.branches.filter(
      ({ shipping_carrier: carrier, address }) =>
        carrier.id === path.carrierId && address.region.id === path.regionId,
    ),
  ),
  open('GET /shipping/pickup', {}, ({ market }) =>
    market.branches.filter(({ shipping_carrier: carrier }) => carrier.name === 'OFFICE'),
  ),
];
