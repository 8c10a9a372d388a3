import { address, query } from '~/base/address';
import type {
  CarrierBranchRecord,
  CarrierRecord,
  LocalityRecord,
  ProvinceRecord,
} from '~/base/records/shipping';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

/** With a carrier only places where it has such a branch: sellers deliver parcels there, buyers receive them. */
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
    ApiClient.get<CarrierRecord[]>(
      address`/shipping/carriers/${locality}/region` + query({ postalCode }),
      getHeaders(),
    ),
  getCarrierStores: (carrier: number, locality: number) =>
    ApiClient.get<CarrierBranchRecord[]>(
      address`/shipping/carriers/${carrier}/regions/${locality}/stores`,
      getHeaders(),
    ),
};
