/*
 * Names the actions of three requests, each with a start, a success and a failure, and fixes the
 * type of what the success carries: `data` for a new supplier, `payload` for the other two.
 */
import type { PartnerRecord, RelationSkuRecord } from '~/base/records/partner';
import { family } from '../core/family';

export const createSupplier = family<{ data: { matched_partners?: unknown } }>()(
  'CREATE_SUPPLIER_REQUESTED',
  'CREATE_SUPPLIER_SUCCESSFUL',
  'CREATE_SUPPLIER_ERRORED',
);
export const getPartner = family<{ payload: PartnerRecord }>()(
  'GET_PARTNER_REQUESTED',
  'GET_PARTNER_SUCCESSFUL',
  'GET_PARTNER_ERRORED',
);
export const getResellerRelationSkus = family<{ payload: RelationSkuRecord[] }>()(
  'GET_RESELLER_RELATIONS_SKUS_REQUESTED',
  'GET_RESELLER_RELATIONS_SKUS_SUCCESSFUL',
  'GET_RESELLER_RELATIONS_SKUS_ERRORED',
);
