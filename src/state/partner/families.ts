import type { PartnerRecord, RelationSkuRecord } from '~/base/records/partner';
import { family } from '../core/family';

// Joining the programme and leaving it.

export const createReseller = family()(
  'CREATE_RESELLER_REQUESTED',
  'CREATE_RESELLER_SUCCESSFUL',
  'CREATE_RESELLER_ERRORED',
);
export const createSupplier = family<{ data: { matched_partners?: unknown } }>()(
  'CREATE_SUPPLIER_REQUESTED',
  'CREATE_SUPPLIER_SUCCESSFUL',
  'CREATE_SUPPLIER_ERRORED',
);
export const getResellerEligibility = family<{ payload: { isEligible: boolean } }>()(
  'GET_RESELLER_ELIGIBILITY_REQUESTED',
  'GET_RESELLER_ELIGIBILITY_SUCCESSFUL',
  'GET_RESELLER_ELIGIBILITY_ERRORED',
);
export const supplierDropout = family()(
  'SUPPLIER_DROPOUT_REQUESTED',
  'SUPPLIER_DROPOUT_SUCCESSFUL',
  'SUPPLIER_DROPOUT_ERRORED',
);
export const resellerDropout = family()(
  'RESELLER_DROPOUT_REQUESTED',
  'RESELLER_DROPOUT_SUCCESSFUL',
  'RESELLER_DROPOUT_ERRORED',
);
export const openPartnerDispute = family()(
  'OPEN_PARTNER_DISPUTE_REQUESTED',
  'OPEN_PARTNER_DISPUTE_SUCCESSFUL',
  'OPEN_PARTNER_DISPUTE_ERRORED',
);

// The user's membership.

export const getPartner = family<{ payload: PartnerRecord }>()(
  'GET_PARTNER_REQUESTED',
  'GET_PARTNER_SUCCESSFUL',
  'GET_PARTNER_ERRORED',
);
export const editPartnerRegions = family()(
  'EDIT_PARTNER_REGIONS_REQUESTED',
  'EDIT_PARTNER_REGIONS_SUCCESSFUL',
  'EDIT_PARTNER_REGIONS_ERRORED',
);
export const pauseReseller = family()(
  'PAUSE_RESELLER_REQUESTED',
  'PAUSE_RESELLER_SUCCESSFUL',
  'PAUSE_RESELLER_ERRORED',
);
export const unpauseReseller = family()(
  'UNPAUSE_RESELLER_REQUESTED',
  'UNPAUSE_RESELLER_SUCCESSFUL',
  'UNPAUSE_RESELLER_ERRORED',
);
export const getResellerRelationSkus = family<{ payload: RelationSkuRecord[] }>()(
  'GET_RESELLER_RELATIONS_SKUS_REQUESTED',
  'GET_RESELLER_RELATIONS_SKUS_SUCCESSFUL',
  'GET_RESELLER_RELATIONS_SKUS_ERRORED',
);
