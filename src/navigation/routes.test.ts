import type { navigate } from './navigation';

test('a call that may open a page without its params doesn’t compile', () => {
  const open = jest.fn() as unknown as typeof navigate;
  const either = <One, Other>(one: One, other: Other): One | Other => (Date.now() ? one : other);
  // @ts-expect-error -- a sale needs its order
  open(either('Home', 'SaleDetail'));
  // @ts-expect-error -- the home page takes none
  open(either('Home', 'SaleDetail'), { orderId: 1 });
  open(either('PurchaseDetail', 'SaleDetail'), { orderId: 1 });
  open(either('Home', 'MyAccount'));
  expect(open).toHaveBeenCalledTimes(4);
});
