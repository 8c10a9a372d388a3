/*
 * Checks two things sent to the server: the query for a list of orders and the parts of an
 * exchange request.
 */
import { orderConstants } from '../labels/orders';
import { exchangeForm } from './exchange';
import { orderQuery } from './lists';

test('the query for a list has the typed search and the statuses of the tab', () => {
  // An empty search keeps its key, and the query has no leading "?".
  expect(orderQuery('', orderConstants.SALES_PENDING)).toBe('search=&status[]=STATUS_ACCREDITED');
  // "&" and "#" must be encoded, or they would end the search text early.
  expect(orderQuery('H&M saco #2', orderConstants.PURCHASES_CANCELLED)).toBe(
    'search=H%26M%20saco%20%232&status[]=STATUS_CANCELLED_BY_PAYMENT&status[]=STATUS_CANCELLED_BY_BUYER',
  );
});

test('an exchange request has its products first, then the photos of all products, numbered from 0', () => {
  const form = exchangeForm([
    {
      id: 4,
      motive: 'BAD_PRODUCT',
      comment: 'Roto',
      images: [{ original: 'a', edited: 'b' }, { original: 'c' }],
    },
    { id: 5, motive: 'SIZE' },
    { id: 6, motive: 'WRONG_PRODUCT', images: [{ original: 'd', edited: null }] },
  ]);
  const photo = (uri: string, index: number) => [
    'files[]',
    { uri, type: 'image/jpeg', name: `purchased_product_image-${index}.jpg` },
  ];
  // The counts 2, 0 and 1 assign the first two photos to product 4 and the last to product 6. An
  // edited photo replaces its original, and a missing comment is sent as "".
  expect(form).toEqual([
    ['purchased_product[]', '{"id":4,"motive":"BAD_PRODUCT","image_count":2,"comment":"Roto"}'],
    ['purchased_product[]', '{"id":5,"motive":"SIZE","image_count":0,"comment":""}'],
    ['purchased_product[]', '{"id":6,"motive":"WRONG_PRODUCT","image_count":1,"comment":""}'],
    photo('b', 0),
    photo('c', 1),
    photo('d', 2),
  ]);
});
