/*
 * Checks which destinations get a request for an estimate, and when an estimate's promotions are
 * returned.
 */
import { getEstimatesByShippingMethods, promosAvailable } from './checkout';
import type { AppliedPromotion } from './records/promotion';

test('estimates are asked for the destinations that the seller can send to', () => {
  const branch = (id: number, name: string) => ({ id, store: { shipping_carrier: { name } } });
  const chosen = {
    oca: branch(1, 'Oca'),
    ca: branch(2, 'Correo Argentino'),
    address: { id: 3 },
    office: null,
  };
  const carriers = { 77: [{ name: 'Oca' }] };
  // Seller 77 uses only Oca, so the branch of Correo Argentino drops out, as does the empty
  // office.
  expect(getEstimatesByShippingMethods([10, 11], chosen, carriers, 77)).toEqual([
    { shippingAddress: 1, products: [10, 11] },
    { shippingAddress: 3, products: [10, 11] },
  ]);
  // Seller 78 has no list of carriers: both branches drop out, and the address stays because it
  // has no `store`.
  expect(getEstimatesByShippingMethods([10], chosen, carriers, 78)).toEqual([
    { shippingAddress: 3, products: [10] },
  ]);
});

test('promotions count only when they take something off', () => {
  const promotion: AppliedPromotion = {
    id: 5,
    promotion: { id: 6, type: 'TWO_FOR_ONE', date_start: '', date_end: '' },
  };
  // A discount on shipping alone is enough.
  expect(promosAvailable({ value: 0, valueShipping: 300, seller: promotion })).toEqual([promotion]);
  expect(promosAvailable({ value: 0, valueShipping: 0, seller: promotion })).toEqual([]);
  expect(promosAvailable(null)).toEqual([]);
});
