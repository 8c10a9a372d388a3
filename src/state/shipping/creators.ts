import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { shippingGeoService, type BranchOf } from './service';

// A user who chooses quickly causes several requests at the same time, and only the response to the last one counts.
// On a page where several places are chosen, such as the localities of a reseller, each choice passes its own `asker`.
// Otherwise the choices would drop each other's responses.

export const getStates = creator(f.getStates, (of?: BranchOf, asker?: string) => ({
  call: () => shippingGeoService.getStates(of),
  expect: 200,
  done: (body) => ({ statesData: list(body, 'id') }),
  dialog: 'refusals',
  list: { append: false, of: asker && `provinces for ${asker}` },
}));
export const getRegions = creator(f.getRegions, (province: number, of?: BranchOf, asker?: string) => ({
  call: () => shippingGeoService.getRegions(province, of),
  expect: 200,
  done: (body) => ({ regionStruct: list(body, 'id', 'state') }),
  dialog: 'refusals',
  list: { append: false, of: asker && `localities for ${asker}` },
}));
/** Loads the carriers that a parcel can take to this locality or from it. */
export const getCarrierOptions = creator(f.getCarrierOptions, (locality: number, postalCode?: string) => ({
  call: () => shippingGeoService.getCarrierOptions(locality, postalCode),
  expect: 200,
  done: (body) => ({ payload: { carriersData: list(body, 'id', 'name') } }),
  dialog: 'refusals',
  list: { append: false },
}));
export const getCarrierStores = creator(f.getCarrierStores, (carrierId: number, locality: number) => ({
  call: () => shippingGeoService.getCarrierStores(carrierId, locality),
  expect: 200,
  requested: { carrierId },
  done: (body) => ({ payload: { carrierStores: list(body, 'id', 'address'), carrierId } }),
  dialog: 'refusals',
  // The branches of several carriers are loaded at the same time.
  list: { append: false, of: `branches of carrier ${carrierId}` },
}));
