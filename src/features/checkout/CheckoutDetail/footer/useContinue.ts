import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { subtotalOf } from '~/base/purchase/promotions';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { openNew } from '~/navigation/navigation';
import { useStillInView } from '~/platform/inView';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { isFailure } from '~/state/core/ask';
import { productToBuy } from '~/state/product/productToBuy';
import type { AppStore } from '~/state/store';
import { getMultiCarriers, getUserCart } from '~/state/users/cartCreators';

const idsOf = (products: ProductRecord[]) => products.map(({ id }) => id).join();

/**
 * Begins the purchase of these products. First it loads each of them again, because it may have been sold or have
 * another price.
 */
export function useContinue(
  allProducts: ProductRecord[],
  /** The total that the buyer sees in the cart. */
  subTotal: number,
  onGone: (products: ProductRecord[]) => Promise<unknown>,
) {
  const { dispatch, getState } = useStore() as AppStore;
  const isStillInView = useStillInView();
  const [busy, setBusy] = useState(false);
  const wanted = useRef(allProducts);
  useEffect(() => {
    wanted.current = allProducts;
  });

  /**
   * Loads the cart again, which then tells the buyer about the new prices. Returns false if it has nothing to tell,
   * because its total is the same as before, or because it can't be loaded. Then the purchase begins.
   */
  const isNewInCart = async () => {
    if (isFailure(await dispatch(getUserCart()))) return false;
    const ids = new Set(allProducts.map(({ id }) => id));
    return subtotalOf(getState().user.cart.filter(({ id }) => ids.has(id))) !== subTotal;
  };

  const begin = async () => {
    // False if the buyer has left the page or chosen other closets meanwhile.
    const isWanted = () => isStillInView() && idsOf(wanted.current) === idsOf(allProducts);
    const found = await Promise.all(allProducts.map((product) => dispatch(productToBuy(product))));
    if (!isWanted()) return;
    const gone = found.filter(({ isGone }) => isGone);
    if (gone.length) return onGone(gone.map(({ product }) => product));

    const products = found.map(({ product }) => product);
    if (subtotalOf(products) !== subTotal && (await isNewInCart())) return;
    const purchase = purchaseOf(products);
    // If this fails, the purchase goes on, and `ShippingSelection` loads the carriers again.
    await dispatch(getMultiCarriers(purchase.sellersIds));
    if (!isWanted()) return;
    openNew('ShippingSelection', { choiceId: dispatch(saveCheckoutInfo(purchase)) });
  };
  return {
    busy,
    begin: async () => {
      setBusy(true);
      await begin();
      setBusy(false);
    },
  };
}
