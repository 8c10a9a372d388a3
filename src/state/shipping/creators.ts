import { ask } from '../core/ask';
import { list } from '../core/body';
import type { Answer } from '../core/client';
import { creator, withDialog } from '../core/request';
import * as f from './families';
import { shippingGeoService, type BranchOf } from './service';

/** Loads a list for the page that asks for it. `needed` are the fields of each item that it can't do without. */
const load = <Item extends object>(call: () => Promise<Answer<Item[]>>, ...needed: (keyof Item)[]) =>
  withDialog(() => ask(call, (body) => list(body, ...needed), 200));

export const getStates = (of?: BranchOf) => load(() => shippingGeoService.getStates(of), 'id');
export const getRegions = (province: number, of?: BranchOf) =>
  load(() => shippingGeoService.getRegions(province, of), 'id', 'state');
/** Loads the carriers that a parcel can take to this locality or from it. */
export const getCarrierOptions = (locality: number, postalCode?: string) =>
  load(() => shippingGeoService.getCarrierOptions(locality, postalCode), 'id', 'name');
export const getCarrierStores = creator(f.getCarrierStores, (carrierId: number, locality: number) => ({
  call: () => shippingGeoService.getCarrierStores(carrierId, locality),
  expect: 200,
  requested: { carrierId },
  done: (body) => ({ payload: { carrierStores: list(body, 'id', 'address'), carrierId } }),
  dialog: 'refusals',
  // The branches of several carriers are loaded at the same time.
  list: { append: false, of: `branches of carrier ${carrierId}` },
}));
