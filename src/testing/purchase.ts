import { purchaseOf, shipmentOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { getMultiEstimates, getShippingMethods, setShippingList } from '~/state/checkout/shippingCreators';
import type { AppStore } from '~/state/store';
import { userService } from '~/state/users/service';
import { bodyOf } from './answers';
import type { withSandbox } from './sandbox';
import { accountOf } from './signIn';

/** The newest products of the sandbox's account with this key. */
export async function productsOf(sandbox: ReturnType<typeof withSandbox>, key: string, count: number) {
  const { username } = await accountOf(sandbox, key);
  const { id } = await bodyOf(userService.getUserId(username));
  return bodyOf(userService.getUserProducts(id, count));
}

/** Takes these products as far as the summary: every parcel goes to the buyer's home. */
export async function prepare({ dispatch, getState }: AppStore, products: ProductRecord[]) {
  const purchase = purchaseOf(products);
  dispatch(saveCheckoutInfo(purchase));
  await dispatch(getShippingMethods());
  const { address, id: shippingAddress } = getState().checkout.shippingMethods.find((one) => one.address)!;
  for (const [step, seller] of purchase.sellersIds.entries()) {
    const { products: together } = shipmentOf(seller, purchase.productsBySellers);
    await dispatch(getMultiEstimates([{ shippingAddress, products: together }]));
    const [estimateInfo] = getState().checkout.shippingMultiEstimate;
    dispatch(setShippingList({ type: 'address', methodInfo: address!, step, estimateInfo: estimateInfo! }));
  }
}
