import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { shippingGeoService, type BranchOf } from './service';

// Whoever chooses quickly asks for several places: only the last answer counts. Where places are chosen side by side,
// as the localities of a reseller, each choice names itself as the `asker` and has its own last answer.

export const getStates = creator(f.getStates, (of?: BranchOf, asker?: string) => ({
  call: () => shippingGeoService.getStates(of),
  expect: 200,
  done: (body) => ({ statesData: list(body, 'id') }),
  dialog: true,
  list: { append: false, of: asker && `provinces for ${asker}` },
}));
export const getRegions = creator(f.getRegions, (province: number, of?: BranchOf, asker?: string) => ({
  call: () => shippingGeoService.getRegions(province, of),
  expect: 200,
  done: (body) => ({ regionStruct: list(body, 'id', 'state') }),
  dialog: true,
  list: { append: false, of: asker && `localities for ${asker}` },
}));
/** Who sends to, or from, this locality. */
export const getCarrierOptions = creator(f.getCarrierOptions, (locality: number, postalCode?: string) => ({
  call: () => shippingGeoService.getCarrierOptions(locality, postalCode),
  expect: 200,
  done: (body) => ({ payload: { carriersData: list(body, 'id', 'name') } }),
  dialog: true,
  list: { append: false },
}));
export const getCarrierStores = creator(f.getCarrierStores, (carrierId: number, locality: number) => ({
  call: () => shippingGeoService.getCarrierStores(carrierId, locality),
  expect: 200,
  requested: { carrierId },
  done: (body) => ({ payload: { carrierStores: list(body, 'id', 'address'), carrierId } }),
  dialog: true,
  // Several carriers are asked for at once.
  list: { append: false, of: `branches of carrier ${carrierId}` },
}));
