/*
 * Defines the actions for loading a carrier's branches; the carrier's id travels with both request
 * and result.
 */
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { family } from '../core/family';

export const getCarrierStores = family<
  { payload: { carrierStores: CarrierBranchRecord[]; carrierId: number } },
  object,
  { carrierId: number }
>()('GET_CARRIER_STORES_REQUESTED', 'GET_CARRIER_STORES_SUCCESSFULL', 'GET_CARRIER_STORES_ERRORED');
