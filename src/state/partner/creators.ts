import { hasRole } from '~/base/roles';
import { accountNow } from '../auth/now';
import { ask } from '../core/ask';
import { list, record } from '../core/body';
import { upToDate } from '../core/now';
import { creator, type Asking } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './families';
import { membershipNow, readPartner } from './now';
import { partnerService, type Farewell, type ResellerRequest, type SupplierRequest } from './service';

export const createReseller =
  (body: ResellerRequest): Asking =>
  (dispatch) =>
    ask(() => partnerService.createReseller(body), undefined, 200, {
      of: `new reseller ${JSON.stringify(body)}`,
      find: async () => hasRole(await dispatch(accountNow()), 'ROLE_RESELLER_PENDING'),
    });

export const createSupplier = creator(f.createSupplier, (request: SupplierRequest) => ({
  call: () => partnerService.createSupplier(request),
  deed: ({ dispatch }) => ({
    // Only the lost response told whether there is a reseller near the supplier. With a list, even an empty one,
    // the next page doesn't tell her that there is none.
    find: async () =>
      hasRole(await dispatch(accountNow()), 'ROLE_SUPPLIER_PENDING') && { matched_partners: [] },
  }),
  expect: 200,
  done: (body) => ({ data: record(body) }),
}));

export const getResellerEligibility = () =>
  ask(partnerService.checkEligibility, (body) => record(body, 'isEligible'), 200);

/** Whether the user no longer has this membership. If she has joined the programme again, she has a new one. */
const hasLeft =
  (partnerId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(accountNow())).partner?.id !== partnerId;

const dropout =
  (leave: typeof partnerService.supplierDropout) =>
  (partnerId: number, body: { reason: string }): Asking =>
  (dispatch) =>
    ask(() => leave(partnerId, body), undefined, 204, {
      of: `dropout of ${partnerId}: ${body.reason}`,
      find: () => dispatch(hasLeft(partnerId)),
    });
export const supplierDropout = dropout(partnerService.supplierDropout);
export const resellerDropout = dropout(partnerService.resellerDropout);

/**
 * Asks the staff to let a member leave although she has agreements in force. If the response is lost, nothing tells
 * whether the request has arrived. The member can send it again, because the server refuses a second one.
 */
export const openPartnerDispute =
  (partnerId: number, body: Farewell): Asking =>
  () =>
    ask(() => partnerService.openPartnerDispute(partnerId, body), undefined, 200, {
      of: `dispute of ${partnerId}: ${JSON.stringify(body)}`,
      find: async () => false,
    });

export const getPartner = creator(f.getPartner, (partnerId: number) => ({
  call: upToDate(() => partnerService.getPartner(partnerId)),
  expect: 200,
  done: (body) => ({ payload: readPartner(body) }),
}));

export const editPartnerRegions =
  (partnerId: number, body: { regions: number[] }): Asking =>
  (dispatch) =>
    ask(() => partnerService.editRegions(partnerId, body), undefined, 200, {
      of: `regions of ${partnerId}: ${body.regions.join()}`,
      find: async () => {
        const { partner_regions: regions = [] } = await dispatch(membershipNow());
        const saved = new Set(regions.map(({ id }) => id));
        const wanted = new Set(body.regions);
        return saved.size === wanted.size && [...wanted].every((id) => saved.has(id));
      },
    });

export const pauseReseller =
  (partnerId: number): Asking =>
  (dispatch) =>
    ask(() => partnerService.pauseReseller(partnerId), undefined, 200, {
      of: `pause ${partnerId}`,
      find: async () => (await dispatch(membershipNow())).paused,
    });

export const unpauseReseller =
  (partnerId: number): Asking =>
  (dispatch) =>
    ask(() => partnerService.unpauseReseller(partnerId), undefined, 200, {
      of: `end of pause ${partnerId}`,
      find: async () => !(await dispatch(membershipNow())).paused,
    });

/** The agreements under which a reseller can sell, each with the SKU of its next garment. */
export const getResellerRelationSkus = creator(f.getResellerRelationSkus, (partnerId: number) => ({
  call: () => partnerService.getResellerRelationSkus(partnerId),
  expect: 200,
  done: (body) => ({ payload: list(body, 'partnerRelation') }),
}));
