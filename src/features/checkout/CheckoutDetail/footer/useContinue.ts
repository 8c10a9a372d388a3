import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { subtotalOf } from '~/base/purchase/promotions';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { freshKey } from '~/navigation/freshKey';
import { navigate } from '~/navigation/navigation';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { productToBuy } from '~/state/product/productToBuy';
import type { AppStore } from '~/state/store';
import { getMultiCarriers, getUserCart } from '~/state/users/cartCreators';

const idsOf = (products: ProductRecord[]) => products.map(({ id }) => id).join();

/** Begins the purchase of these products, each as the server has it now. */
export function useContinue(
  allProducts: ProductRecord[],
  /** What she reads that they cost. */
  subTotal: number,
  onGone: (products: ProductRecord[]) => Promise<unknown>,
) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const [busy, setBusy] = useState(false);
  const wanted = useRef(allProducts);
  useEffect(() => {
    wanted.current = allProducts;
  });

  /** The cart is read again, and tells what costs something else now. What it doesn't confirm keeps nobody from buying. */
  const isNewInCart = async () => {
    await dispatch(getUserCart());
    const ids = new Set(allProducts.map(({ id }) => id));
    return subtotalOf(getState().user.cart.filter(({ id }) => ids.has(id))) !== subTotal;
  };

  const begin = async () => {
    // She may leave the page or change the ticks meanwhile.
    const isWanted = () => navigation.isFocused() && idsOf(wanted.current) === idsOf(allProducts);
    const found = await Promise.all(allProducts.map((product) => dispatch(productToBuy(product))));
    if (!isWanted()) return;
    const gone = found.filter(({ isGone }) => isGone);
    if (gone.length) return onGone(gone.map(({ product }) => product));

    const products = found.map(({ product }) => product);
    if (subtotalOf(products) !== subTotal && (await isNewInCart())) return;
    const purchase = purchaseOf(products);
    // Without them the purchase goes on all the same.
    await dispatch(getMultiCarriers(purchase.sellersIds));
    if (!isWanted()) return;
    dispatch(saveCheckoutInfo(purchase));
    navigate('ShippingSelection', { key: freshKey() });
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
