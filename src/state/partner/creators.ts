import { hasRole } from '~/base/roles';
import { accountNow } from '../auth/now';
import { list, record } from '../core/body';
import { upToDate } from '../core/now';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './families';
import { membershipNow, readPartner } from './now';
import { partnerService, type Farewell, type ResellerRequest, type SupplierRequest } from './service';

export const createReseller = creator(f.createReseller, (body: ResellerRequest) => ({
  call: () => partnerService.createReseller(body),
  deed: ({ dispatch }) => ({
    find: async () => hasRole(await dispatch(accountNow()), 'ROLE_RESELLER_PENDING'),
  }),
  expect: 200,
}));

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

export const getResellerEligibility = creator(f.getResellerEligibility, () => ({
  call: partnerService.checkEligibility,
  expect: 200,
  done: (body) => ({ payload: record(body, 'isEligible') }),
}));

/** Whether the user no longer has this membership. If she has joined the programme again, she has a new one. */
const hasLeft =
  (partnerId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(accountNow())).partner?.id !== partnerId;

export const supplierDropout = creator(f.supplierDropout, (partnerId: number, body: { reason: string }) => ({
  call: () => partnerService.supplierDropout(partnerId, body),
  deed: ({ dispatch }) => ({ find: () => dispatch(hasLeft(partnerId)) }),
  expect: 204,
}));

export const resellerDropout = creator(f.resellerDropout, (partnerId: number, body: { reason: string }) => ({
  call: () => partnerService.resellerDropout(partnerId, body),
  deed: ({ dispatch }) => ({ find: () => dispatch(hasLeft(partnerId)) }),
  expect: 204,
}));

/**
 * Asks the staff to let a member leave although she has agreements in force. If the response is lost, nothing tells
 * whether the request has arrived. The member can send it again, because the server refuses a second one.
 */
export const openPartnerDispute = creator(f.openPartnerDispute, (partnerId: number, body: Farewell) => ({
  call: () => partnerService.openPartnerDispute(partnerId, body),
  deed: () => ({ find: async () => false }),
  expect: 200,
}));

export const getPartner = creator(f.getPartner, (partnerId: number) => ({
  call: upToDate(() => partnerService.getPartner(partnerId)),
  expect: 200,
  done: (body) => ({ payload: readPartner(body) }),
}));

export const editPartnerRegions = creator(
  f.editPartnerRegions,
  (partnerId: number, body: { regions: number[] }) => ({
    call: () => partnerService.editRegions(partnerId, body),
    deed: ({ dispatch }) => ({
      find: async () => {
        const { partner_regions: regions = [] } = await dispatch(membershipNow());
        const saved = new Set(regions.map(({ id }) => id));
        const wanted = new Set(body.regions);
        return saved.size === wanted.size && [...wanted].every((id) => saved.has(id));
      },
    }),
    expect: 200,
  }),
);

export const pauseReseller = creator(f.pauseReseller, (partnerId: number) => ({
  call: () => partnerService.pauseReseller(partnerId),
  deed: ({ dispatch }) => ({ find: async () => (await dispatch(membershipNow())).paused }),
  expect: 200,
}));

export const unpauseReseller = creator(f.unpauseReseller, (partnerId: number) => ({
  call: () => partnerService.unpauseReseller(partnerId),
  deed: ({ dispatch }) => ({ find: async () => !(await dispatch(membershipNow())).paused }),
  expect: 200,
}));

/** The agreements under which a reseller can sell, each with the SKU of its next garment. */
export const getResellerRelationSkus = creator(f.getResellerRelationSkus, (partnerId: number) => ({
  call: () => partnerService.getResellerRelationSkus(partnerId),
  expect: 200,
  done: (body) => ({ payload: list(body, 'partnerRelation') }),
}));
