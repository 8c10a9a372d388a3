import type { RelationSkuRecord } from '~/base/records/partner';
import type { Failure } from '../core/client';
import { family } from '../core/family';

export const getResellerRelationSkus = family<{ payload: RelationSkuRecord[] }, { error?: Failure }>()(
  'GET_RESELLER_RELATIONS_SKUS_REQUESTED',
  'GET_RESELLER_RELATIONS_SKUS_SUCCESSFUL',
  'GET_RESELLER_RELATIONS_SKUS_ERRORED',
);
