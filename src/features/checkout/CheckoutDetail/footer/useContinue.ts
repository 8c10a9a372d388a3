import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { purchaseOf } from '~/base/purchase/sellers';
import type { ProductRecord } from '~/base/records/product';
import { freshKey, navigate } from '~/navigation/navigation';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { getProductById } from '~/state/product/creators';
import type { AppStore } from '~/state/store';
import { getMultiCarriers } from '~/state/users/cartCreators';

const idsOf = (products: ProductRecord[]) => products.map(({ id }) => id).join();

/** Begins the purchase of these products, each as the server has it now. */
export function useContinue(
  allProducts: ProductRecord[],
  onGone: (products: ProductRecord[]) => Promise<unknown>,
) {
  const { dispatch } = useStore() as AppStore;
  const navigation = useNavigation();
  const [busy, setBusy] = useState(false);
  const wanted = useRef(allProducts);
  useEffect(() => {
    wanted.current = allProducts;
  });

  /** One that can't be read now stays as the cart has it, and is not judged. */
  const read = async (product: ProductRecord) => {
    const last = await dispatch(getProductById(product.id));
    const isRead = getProductById.done.match(last) && last.payload.id === product.id;
    return isRead ? { product: last.payload, isGone: last.payload.status !== 'STATUS_LIVE' } : { product };
  };
  const begin = async () => {
    // She may leave the page or change the ticks meanwhile.
    const isWanted = () => navigation.isFocused() && idsOf(wanted.current) === idsOf(allProducts);
    const found = await Promise.all(allProducts.map(read));
    if (!isWanted()) return;
    const gone = found.filter(({ isGone }) => isGone);
    if (gone.length) return onGone(gone.map(({ product }) => product));

    const purchase = purchaseOf(found.map(({ product }) => product));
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
