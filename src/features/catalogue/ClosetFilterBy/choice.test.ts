/*
 * Follows one choice through the rules: it is opened, pressed twice and then answered with new
 * facets.
 */
import type { ClosetSearch } from '~/base/records/catalogue';
import { answered, opened, pressed } from './choice';

test('at first all promotions are offered; after a change those that the list still holds, and what is chosen', () => {
  const facets = {
    role: { ROLE_MARKETPLACE: 9, ROLE_VIP: 2, ROLE_PREMIUM: 1 },
    subTypes: { ROLE_SOLIDARY: 1 },
    promo: { TWO_FOR_ONE: 3 },
    shipping: {},
  } as unknown as ClosetSearch['facets'];
  const start = opened({ query: 'ana', shippingTypes: ['OCA'] }, facets);
  // `ROLE_MARKETPLACE` has closets but is no kind that can be chosen here, so it's left out.
  expect(start.offered).toEqual({ closetTypes: new Set(['ROLE_VIP', 'ROLE_PREMIUM', 'ROLE_SOLIDARY']) });

  // Both presses name the same section, yet `ROLE_SOLIDARY` is stored under `subTypes`.
  const chosen = pressed(pressed(start, 'closetTypes', 'ROLE_SOLIDARY'), 'closetTypes', 'ROLE_VIP');
  expect(chosen.filters).toEqual({
    closetTypes: ['ROLE_VIP'],
    subTypes: ['ROLE_SOLIDARY'],
    promoTypes: [],
    shippingTypes: ['OCA'],
  });
  // The kinds were changed last and keep their options despite the empty facets. `OCA` finds
  // nothing but stays, because it is chosen.
  expect(answered(chosen, { ...facets, role: {}, subTypes: {} }).offered).toEqual({
    ...start.offered,
    promoTypes: new Set(['TWO_FOR_ONE']),
    shippingTypes: new Set(['OCA']),
  });
});
