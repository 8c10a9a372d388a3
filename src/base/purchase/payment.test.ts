/*
 * Checks which advertising ids a purchase reports, and how much account money an unpaid purchase
 * is taken to hold.
 */
import { creditHeld, marketingData } from './payment';

test.each([
  [
    { idfa: 'I', googleAdId: 'G' },
    { id_type: 'idfa', id: 'I', adid: 'A' },
  ],
  [
    { idfa: null, googleAdId: 'G' },
    { id_type: 'gps_adid', id: 'G', adid: 'A' },
  ],
  [{}, { adid: 'A' }],
])('the marketing data of an installation with %p', (ids, data) => {
  expect(marketingData('A', ids)).toEqual(data);
  expect(marketingData(null, ids)).toBeUndefined();
});

// Sums are rounded to cents, so 0.1 + 0.2 matches 0.3. With 500 used, 5000 of credit and 100 of
// refunds, no choice matches exactly. Credit alone is the first that covers it, capped at the
// total of 1000.
test.each([
  [0.3, { credit: 0.1, refunds: 0.2 }, { credit: 0.1, refunds: 0.2 }],
  [0.2, { credit: 0.1, refunds: 0.2 }, { credit: 0, refunds: 0.2 }],
  [0, { credit: 0.1, refunds: 0.2 }, { credit: 0, refunds: 0 }],
  // More has arrived since the purchase was confirmed.
  [500, { credit: 800, refunds: 0 }, { credit: 800, refunds: 0 }],
  [500, { credit: 5000, refunds: 100 }, { credit: 1000, refunds: 0 }],
  [500, { credit: 100, refunds: 450 }, { credit: 100, refunds: 450 }],
])('an unpaid purchase that uses %d of the account money %j holds %j', (credit_used, balance, held) => {
  expect(creditHeld({ credit_used, buying_total: 1000 }, balance)).toEqual(held);
});
