/*
 * Builds the requests that load, save and delete destinations and that price shipments. Each
 * creator joins an action family to a service call and turns the response into the payload of
 * `done`. Those that save or delete also have a `deed`, whose `find` loads the destinations again
 * and looks there for the effect of the request. The two functions at the end send nothing: they
 * only put a choice's id and its new value into an action.
 */
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { AddressRecord, NewAddress, NewStore } from '~/base/records/shipping';
import { list, record } from '../core/body';
import { upToDate } from '../core/now';
import { creator } from '../core/request';
import { checkoutService, type Addressed } from './service';
import { destinationsNow } from './shipmentsNow';
import * as f from './shippingFamilies';

export const getShippingMethods = creator(f.getShippingMethods, () => ({
  call: upToDate(checkoutService.getShippingMethods),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
  list: { append: false },
}));
export const getPickup = creator(f.getPickup, () => ({
  call: checkoutService.getPickup,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));
/** Requests the price of sending a seller's products to each of these destinations. The store doesn't keep the prices. */
export const getMultiEstimates = creator(f.getMultiEstimates, (addressBySellers: Addressed[]) => ({
  call: () => checkoutService.getMultiEstimates(addressBySellers),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));

/**
 * Names must match exactly, including case and spaces.
 */
const isFor = ({ first_name, last_name }: AddressRecord, who: Pick<NewStore, 'firstName' | 'lastName'>) =>
  first_name === who.firstName && last_name === who.lastName;

export const saveShippingStore = creator(f.saveShippingStore, (store: NewStore) => ({
  call: () => checkoutService.postShippingStore(store),
  // The known ids are collected before `find` runs, because `destinationsNow` replaces the list in
  // the store. If 4 and 9 were known and the new list has 12, 9 and 4, only 12 can be the new
  // branch.
  deed: ({ dispatch, getState }) => {
    // She may have saved the same branch before, with another `personId`, which the records don't have.
    const before = new Set(getState().checkout.shippingMethods.map(({ id }) => id));
    const isIt = (one: AddressRecord) =>
      !before.has(one.id) && one.store?.id === store.store && isFor(one, store);
    return { find: async () => (await dispatch(destinationsNow())).find(isIt) };
  },
  expect: 200,
  done: (body) => ({ payload: record(body) }),
}));
/**
 * Compares a saved record with what the buyer typed. A missing `additional` equals an empty one,
 * and a record without an address never matches.
 */
function isHome(saved: AddressRecord, { address: typed, user }: NewAddress): boolean {
  const { address } = saved;
  return (
    !!address &&
    address.region.id === typed.region &&
    address.street === typed.street &&
    address.number === typed.number &&
    (address.additional ?? '') === (typed.additional ?? '') &&
    address.postal_code === typed.postalCode &&
    saved.alias === user.alias &&
    isFor(saved, user)
  );
}
export const addShippingAddress = creator(f.addShippingAddress, (address: NewAddress) => ({
  call: () => checkoutService.addShippingAddress(address),
  deed: ({ dispatch }) => ({
    find: async () => (await dispatch(destinationsNow())).find((one) => isHome(one, address)),
  }),
  expect: 200,
  done: (body) => ({ payload: record(body) }),
}));
export const deleteShippingAddress = creator(f.deleteShippingAddress, (id: number) => ({
  call: () => checkoutService.deleteShippingAddress(id),
  // Here `find` gives a boolean: true once no destination has this id, which includes an empty
  // list.
  deed: ({ dispatch }) => ({
    find: async () => (await dispatch(destinationsNow())).every((one) => one.id !== id),
  }),
  expect: 200,
  // The response isn't read. The reducer needs the id to remove the destination from the list and
  // from the choices.
  done: () => ({ payload: id }),
  dialog: true,
}));

/** Replaces the chosen destinations of all kinds. */
export const selectShippingMethod = (choiceId: number, chosen: f.ChosenDestinations) =>
  f.selectShippingMethod({ choiceId, payload: chosen });
/** Confirms the shipping of one seller's products. */
export const setShippingList = (choiceId: number, shipment: SellerShippingChoice) =>
  f.setShippingList({ choiceId, payload: shipment });
