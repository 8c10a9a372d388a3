import type {
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  ProvinceRecord,
} from '~/base/records/shipping';
import { family } from '../core/family';

export const getStates = family<{ statesData: ProvinceRecord[] }>()(
  'STATE_RETRIEVE_REQUESTED',
  'STATE_RETRIEVE_SUCCESSFULL',
  'STATE_RETRIEVE_ERRORED',
);
export const getRegions = family<{ regionStruct: LocalityRecord[] }>()(
  'REGION_RETRIEVE_REQUESTED',
  'REGION_RETRIEVE_SUCCESSFULL',
  'REGION_RETRIEVE_ERRORED',
);
export const getCarrierOptions = family<{ payload: { carriersData: CarrierRecord[] } }>()(
  'GET_CARRIERS_REQUESTED',
  'GET_CARRIERS_SUCCESSFULL',
  'GET_CARRIERS_ERRORED',
);
export const getCarrierStores = family<
  { payload: { carrierStores: CarrierBranchRecord[]; carrierId: number } },
  object,
  { carrierId: number }
>()('GET_CARRIER_STORES_REQUESTED', 'GET_CARRIER_STORES_SUCCESSFULL', 'GET_CARRIER_STORES_ERRORED');
