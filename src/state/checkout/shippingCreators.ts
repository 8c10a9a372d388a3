import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { NewAddress, NewStore } from '~/base/records/shipping';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import { checkoutService, type Addressed } from './service';
import * as f from './shippingFamilies';

export const getShippingMethods = creator(f.getShippingMethods, () => ({
  call: checkoutService.getShippingMethods,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: true,
  list: { append: false },
}));
export const getPickup = creator(f.getPickup, () => ({
  call: checkoutService.getPickup,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: true,
}));
/** What it costs to send a seller's products to each of these destinations. Only the newest question counts. */
export const getMultiEstimates = creator(f.getMultiEstimates, (addressBySellers: Addressed[]) => ({
  call: () => checkoutService.getMultiEstimates(addressBySellers),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: true,
  list: { append: false },
}));

export const saveShippingStore = creator(f.saveShippingStore, (store: NewStore) => ({
  call: () => checkoutService.postShippingStore(store),
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: true,
}));
export const addShippingAddress = creator(f.addShippingAddress, (address: NewAddress) => ({
  call: () => checkoutService.addShippingAddress(address),
  expect: 200,
  done: (body) => ({ payload: record(body) }),
}));
export const deleteShippingAddress = creator(f.deleteShippingAddress, (id: number) => ({
  call: () => checkoutService.deleteShippingAddress(id),
  expect: 200,
  done: () => ({ payload: id }),
  dialog: true,
}));

/** Of each kind at once. */
export const selectShippingMethod = (chosen: f.ChosenDestinations) =>
  f.selectShippingMethod({ payload: chosen });
/** Confirms where one seller's products go. */
export const setShippingList = (choice: SellerShippingChoice) => f.setShippingList({ payload: choice });
/** The branch chosen for a seller; without both all of them are forgotten. */
export const setStoresEstimatePayload = (seller?: number, storeId?: number) =>
  f.setStoresEstimatePayload({ payload: { seller, storeId } });
