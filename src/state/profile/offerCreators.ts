/*
 * Sends the seller's answer to an offer. Each `deed` has a `find` that reads the product and tells
 * by its offers whether the answer was already carried out.
 */
import { creator } from '../core/request';
import { productIs } from '../product/now';
import * as f from './ownProductFamilies';
import { profileService } from './service';

// How the seller answers the best offer for a product.

const now = () => new Date().toISOString();

export const acceptOffer = creator(f.acceptOffer, (productId: number) => ({
  call: () => profileService.acceptOffer(productId),
  deed: ({ dispatch }) => ({
    // The counter value has to be absent, or a counter offer would pass for an acceptance.
    find: () =>
      dispatch(
        productIs(productId, ({ offers: [best] }) => best?.status === 'STATUS_LIVE' && !best.value_counter),
      ),
  }),
  expect: 200,
  // `since` is the time on this device when `done` runs, not a time from the server.
  done: () => ({ payload: { productId, since: now() } }),
}));
export const rejectOffer = creator(f.rejectOffer, (productId: number) => ({
  call: () => profileService.rejectOffer(productId),
  deed: ({ dispatch }) => ({ find: () => dispatch(productIs(productId, ({ offers }) => !offers.length)) }),
  expect: 200,
  done: () => ({ payload: { productId } }),
}));
export const counterOffer = creator(f.counterOffer, (productId: number, data: f.NewValue) => ({
  call: () => profileService.counterOffer(productId, data),
  deed: ({ dispatch }) => ({
    // Only the same value counts. If the first offer holds a counter value of 20 and 25 is sent
    // now, nothing is found.
    find: () => dispatch(productIs(productId, ({ offers: [best] }) => best?.value_counter === data.value)),
  }),
  expect: 200,
  done: () => ({ payload: { productId, since: now(), ...data } }),
}));
