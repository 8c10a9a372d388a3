/*
 * Declares the actions through which shipping requests and the buyer's decisions reach the
 * reducer. A family covers one request with its three outcomes, and its type argument is what
 * `done` carries. The single actions at the end change one choice, so they carry its `choiceId`
 * next to the payload.
 */
import type { ShippingKind } from '~/base/purchase/destinations';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { AddressRecord, CarrierBranchRecord, ShippingEstimateEntry } from '~/base/records/shipping';
import { action, family } from '../core/family';
import type { OfChoice } from './purchaseFamilies';

/** The chosen destination of each kind. */
export type ChosenDestinations = Record<ShippingKind, AddressRecord | null>;

/**
 * The payload is the complete list: destinations missing from it are also removed from the
 * choices.
 */
export const getShippingMethods = family<{ payload: AddressRecord[] }>()(
  'CHECKOUT::GET_SHIPPING_METHODS_REQUESTED',
  'CHECKOUT::GET_SHIPPING_METHODS_SUCCESSFULL',
  'CHECKOUT::GET_SHIPPING_METHODS_ERRORED',
);
export const getPickup = family<{ payload: CarrierBranchRecord[] }>()(
  'CHECKOUT::GET_PICKUP_REQUESTED',
  'CHECKOUT::GET_PICKUP_SUCCESSFULL',
  'CHECKOUT::GET_PICKUP_ERRORED',
);
/**
 * The reducer uses this family only for `loading`. New prices for confirmed shipments arrive
 * through `setShipmentPrices`.
 */
export const getMultiEstimates = family<{ payload: ShippingEstimateEntry[] }>()(
  'CHECKOUT::GET_MULTI_ESTIMATES_REQUESTED',
  'CHECKOUT::GET_MULTI_ESTIMATES_SUCCESSFULL',
  'CHECKOUT::GET_MULTI_ESTIMATES_ERRORED',
);
/**
 * The payload is the saved record alone, which the reducer puts first in the list.
 */
export const saveShippingStore = family<{ payload: AddressRecord }>()(
  'CHECKOUT::POST_SHIPPING_STORE_REQUESTED',
  'CHECKOUT::POST_SHIPPING_STORE_SUCCESSFULL',
  'CHECKOUT::POST_SHIPPING_STORE_ERRORED',
);
export const addShippingAddress = family<{ payload: AddressRecord }>()(
  'CHECKOUT::ADD_SHIPPING_ADDRESS_REQUESTED',
  'CHECKOUT::ADD_SHIPPING_ADDRESS_SUCCESSFULL',
  'CHECKOUT::ADD_SHIPPING_ADDRESS_ERRORED',
);
/** The payload is the id of the deleted destination. */
export const deleteShippingAddress = family<{ payload: number }>()(
  'CHECKOUT::DELETE_SHIPPING_ADDRESS_REQUESTED',
  'CHECKOUT::DELETE_SHIPPING_ADDRESS_SUCCESSFULL',
  'CHECKOUT::DELETE_SHIPPING_ADDRESS_ERRORED',
);

/**
 * Replaces all kinds at once, so the kinds that aren't chosen must be passed as null.
 */
export const selectShippingMethod = action<OfChoice & { payload: ChosenDestinations }>()(
  'CHECKOUT::SET_SHIPPING_METHOD',
);
/**
 * The `step` of the payload decides whether it replaces a confirmed shipment or is added.
 */
export const setShippingList = action<OfChoice & { payload: SellerShippingChoice }>()(
  'CHECKOUT::SET_SHIPPING_SELECTED_LIST',
);
/** The present price of each confirmed shipment, in their order. */
export const setShipmentPrices = action<OfChoice & { payload: ShippingEstimateEntry[] }>()(
  'CHECKOUT::SET_SHIPMENT_PRICES',
);
