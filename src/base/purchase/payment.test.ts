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

test.each([
  [0.3, { credit: 0.1, refunds: 0.2 }],
  [0.2, { credit: 0, refunds: 0.2 }],
  [0.25, { credit: 0, refunds: 0 }],
])('of the account money, a purchase that uses %d holds %j', (used, held) => {
  expect(creditHeld(used, { credit: 0.1, refunds: 0.2 })).toEqual(held);
});
