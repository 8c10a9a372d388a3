import { address, query } from '~/base/address';
import type {
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  ProvinceRecord,
} from '~/base/records/shipping';
import { ApiClient } from '../core/client';
import { member } from '../core/member';

/**
 * With a carrier, the response has only places where that carrier has a branch: with "deliver" one where sellers hand
 * parcels in, with "receive" one where buyers collect them.
 */
export interface BranchOf {
  carrier?: number | null;
  action?: 'deliver' | 'receive' | null;
}

export const shippingGeoService = {
  getStates: ({ carrier, action }: BranchOf = {}) =>
    ApiClient.get<ProvinceRecord[]>('/shipping/states/list' + query({ carrier, action })),
  getRegions: (province: number, { carrier, action }: BranchOf = {}) =>
    ApiClient.get<LocalityRecord[]>(
      address`/shipping/states/${province}/regions` + query({ carrier, action }),
    ),
  getCarrierOptions: (locality: number, postalCode = '') =>
    member.get<CarrierRecord[]>(address`/shipping/carriers/${locality}/region` + query({ postalCode })),
  getCarrierStores: (carrier: number, locality: number) =>
    member.get<CarrierBranchRecord[]>(address`/shipping/carriers/${carrier}/regions/${locality}/stores`),
};
