import { createOrderRequest } from '~/base/purchase/requests';
import { purchaseOf, shipmentOf } from '~/base/purchase/sellers';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import { createOrder, getPaymentMethods } from '~/state/checkout/paymentCreators';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { getMultiEstimates, getShippingMethods, setShippingList } from '~/state/checkout/shippingCreators';
import { initialChoice, type Choice } from '~/state/checkout/state';
import { myAccountService } from '~/state/myAccount/service';
import { getOrderGroup } from '~/state/order/creators';
import { orderService } from '~/state/order/service';
import { productService } from '~/state/product/service';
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

/** Prepares a purchase of these products up to its summary. All parcels are sent to the buyer's home. */
export async function prepare({ dispatch, getState }: AppStore, products: ProductRecord[]) {
  const purchase = purchaseOf(products);
  const choiceId = dispatch(saveCheckoutInfo(purchase));
  await dispatch(getShippingMethods());
  const { address, id: shippingAddress } = getState().checkout.shippingMethods.find((one) => one.address)!;
  for (const [step, seller] of purchase.sellersIds.entries()) {
    const { products: together } = shipmentOf(seller, purchase.productsBySellers);
    const last = await dispatch(getMultiEstimates([{ shippingAddress, products: together }]));
    const [estimateInfo] = getMultiEstimates.done.match(last) ? last.payload : [];
    dispatch(
      setShippingList(choiceId, { type: 'address', methodInfo: address!, step, estimateInfo: estimateInfo! }),
    );
  }
}

/** The purchase that was made last. */
export const newestPurchase = ({ getState }: AppStore): OrderGroupRecord =>
  Object.values(getState().checkout.purchases).at(-1)!.group;

/** What the buyer has begun to choose last. */
export const newestChoice = ({ getState }: AppStore): Choice =>
  Object.values(getState().checkout.choices).at(-1) ?? initialChoice;

/** The params of its pages. */
export const ofNewestChoice = (store: AppStore) => ({ choiceId: newestChoice(store).id });

/** Has the server create the purchase that was prepared last. */
export async function placeOrder(store: AppStore): Promise<OrderGroupRecord> {
  const { auth } = store.getState();
  const choice = newestChoice(store);
  const request = createOrderRequest(auth.user!, choice);
  await store.dispatch(createOrder(request, choice.completeProducts, choice.id));
  return newestPurchase(store);
}

/** Makes an order of these products, which then waits for its payment. Resolves to the order's id. */
export async function makeOrder(store: AppStore, products: ProductRecord[]): Promise<number> {
  const { dispatch } = store;
  await prepare(store, products);
  const { id } = await placeOrder(store);
  await dispatch(getOrderGroup(id));
  await dispatch(getPaymentMethods(id));
  return id;
}

/**
 * What the server says after a payment: the status of the purchase, the buyer's balance, the status of the
 * product.
 */
export async function outcomeOf(groupId: number, product: number) {
  const group = await bodyOf(orderService.getOrderGroup(groupId));
  const money = await bodyOf(myAccountService.getFinancialTotals());
  const { status } = await bodyOf(productService.getProductById(product));
  return { purchase: group.status, money: money.total, product: status };
}
