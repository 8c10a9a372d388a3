/*
 * Declares the actions of an exchange. The two families follow a request from its beginning to its
 * success or failure, and the plain actions carry the products and photos that the user has
 * chosen.
 */
import type { OrderRecord } from '~/base/records/order';
import { action, family } from '../core/family';
import type { ChangePhoto, ProductBeingChanged } from './state';

/**
 * A refusal with status 422 ends in `requestChangeDenied` instead of the third action. For other
 * failures `error` holds what `errorBody` has read.
 */
export const requestChange = family<{ payload: OrderRecord }, { error?: unknown }>()(
  'ORDERS::REQUEST_CHANGE_REQUESTED',
  'ORDERS::REQUEST_CHANGE_SUCCESSFULL',
  'ORDERS::REQUEST_CHANGE_ERRORED',
);
/** The server refused the exchange. */
export const requestChangeDenied = action()('ORDERS::REQUEST_CHANGE_DENEGED');
/** `order` is null if the response doesn't have the order. */
export const cancelChange = family<{ order: OrderRecord | null }>()(
  'CHANGE_CANCELLATION_REQUESTED',
  'CHANGE_CANCELLATION_SUCCESSFUL',
  'CHANGE_CANCELLATION_ERRORED',
);

export const setProductsToChange = action<{ payload: ProductBeingChanged[] }>()(
  'ORDERS::SET_PRODUCTS_TO_CHANGE',
);
export const setProductImagesToChange = action<{ payload: ChangePhoto[] }>()(
  'ORDERS::SET_PRODUCT_CHANGE_IMAGES',
);
export const cleanProductImagesToChange = action()('ORDERS::CLEAN_PRODUCT_CHANGE_IMAGES');
