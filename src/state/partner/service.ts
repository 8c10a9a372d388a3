import { address } from '~/base/address';
import type { RelationSkuRecord } from '~/base/records/partner';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

/** The programme of resellers and suppliers. */
export const partnerService = {
  getResellerRelationSkus: (partnerId: number) =>
    ApiClient.get<RelationSkuRecord[]>(address`/partners/${partnerId}/skus`, getHeaders()),
};
