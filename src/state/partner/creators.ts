import { list, record } from '../core/body';
import { refusal } from '../core/failure';
import { creator } from '../core/request';
import * as f from './families';
import { partnerService, type Farewell, type ResellerRequest, type SupplierRequest } from './service';

export const createReseller = creator(f.createReseller, (body: ResellerRequest) => ({
  call: () => partnerService.createReseller(body),
  expect: 200,
  errored: refusal,
}));

export const createSupplier = creator(f.createSupplier, (request: SupplierRequest) => ({
  call: () => partnerService.createSupplier(request),
  expect: 200,
  done: (body) => ({ data: record(body) }),
  errored: refusal,
}));

export const getResellerEligibility = creator(f.getResellerEligibility, () => ({
  call: partnerService.checkEligibility,
  expect: 200,
  done: (body) => ({ payload: record(body, 'isEligible') }),
  errored: refusal,
}));

export const supplierDropout = creator(f.supplierDropout, (partnerId: number, body: { reason: string }) => ({
  call: () => partnerService.supplierDropout(partnerId, body),
  expect: 204,
  errored: refusal,
}));

export const resellerDropout = creator(f.resellerDropout, (partnerId: number, body: { reason: string }) => ({
  call: () => partnerService.resellerDropout(partnerId, body),
  expect: 204,
  errored: refusal,
}));

/** Asks the staff to let a member leave whose agreements are in force. */
export const openPartnerDispute = creator(f.openPartnerDispute, (partnerId: number, body: Farewell) => ({
  call: () => partnerService.openPartnerDispute(partnerId, body),
  expect: 200,
  errored: refusal,
}));

export const getPartner = creator(f.getPartner, (partnerId: number) => ({
  call: () => partnerService.getPartner(partnerId),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id', 'user') }),
  errored: refusal,
}));

export const editPartnerRegions = creator(
  f.editPartnerRegions,
  (partnerId: number, body: { regions: number[] }) => ({
    call: () => partnerService.editRegions(partnerId, body),
    expect: 200,
    errored: refusal,
  }),
);

export const pauseReseller = creator(f.pauseReseller, (partnerId: number) => ({
  call: () => partnerService.pauseReseller(partnerId),
  expect: 200,
  errored: refusal,
}));

export const unpauseReseller = creator(f.unpauseReseller, (partnerId: number) => ({
  call: () => partnerService.unpauseReseller(partnerId),
  expect: 200,
  errored: refusal,
}));

/** The agreements under which a reseller can sell, each with the SKU of its next garment. */
export const getResellerRelationSkus = creator(f.getResellerRelationSkus, (partnerId: number) => ({
  call: () => partnerService.getResellerRelationSkus(partnerId),
  expect: 200,
  done: (body) => ({ payload: list(body, 'partnerRelation') }),
  errored: refusal,
}));
