/*
 * Lists, adds and removes the places a user has for deliveries. A home needs a full address and a
 * recipient, while a branch needs little more than its id.
 */
import { member } from '../core/call';
import { filled, flag, id, like, optional, record, text } from '../core/fields';
import { addHandIn, addHome, addStore, removeDestination } from '../data/destinations';

const home = {
  address: record({
    street: filled,
    number: filled,
    additional: optional(text),
    postalCode: like(/^\d{4}$/, 'four digits'),
    region: id,
  }),
  user: record({ firstName: filled, lastName: filled, alias: filled }),
};

/**
 * One body serves two purposes. With isSelling the branch becomes a place to hand in sales and
 * only its id is used; otherwise the whole body goes to addStore.
 */
const store = {
  store: id,
  firstName: optional(text),
  lastName: optional(text),
  personId: optional(text),
  isSelling: optional(flag),
};

/** The destinations for a user's purchases, and the branches where she hands in her sales. */
export const destinations = [
  member('GET /users/{user}/shippings', {}, ({ me }) => me.destinations),
  member('POST /users/{user}/shippings/addresses', { body: home }, ({ me, market, body }) =>
    addHome(market, me, body),
  ),
  member('POST /users/{user}/shippings/stores', { body: store }, ({ me, market, body }) =>
    body.isSelling ? addHandIn(market, me, body.store) : addStore(market, me, body),
  ),
  member('DELETE /users/{user}/shippings/{id}', {}, ({ me, market, path }) => {
    // Passing the user along ties the removal to her own destinations.
    removeDestination(market, me, path.id);
    return {};
  }),
];
