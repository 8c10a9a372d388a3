import { marketingData } from './payment';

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
