import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { isOnSale } from '~/base/sanctions';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import { boughtLately } from '~/state/order/boughtSince';
import type { AppStore } from '~/state/store';
import { deleteProductCart, getUserCart } from '~/state/users/cartCreators';

const ownText = (own: Pick<ProductRecord, 'title'>[]) => {
  const titles = own.map(({ title }) => `“${title}”`).join(', ');
  return own.length > 1
    ? { title: 'Ya los compraste', message: `${titles} están en Mis compras.` }
    : { title: 'Ya lo compraste', message: `${titles} está en Mis compras.` };
};

/**
 * Removes products from the cart. A notice tells the buyer which ones are no longer for sale. When she closes it,
 * these are removed too.
 */
export function useRemoval(cart: ProductRecord[]) {
  const { dispatch, getState } = useStore() as AppStore;
  const error = useErrorDialog();
  const [running, setRunning] = useState(false);
  /** The last notice about this cart. Its `count` is 0 when the buyer has closed it. */
  const [told, tell] = useState<{ cart: ProductRecord[]; count: number }>();
  const gone = cart.filter((product) => !isOnSale(product));

  /**
   * Sends one request after the other, because each response is the whole cart. Returns how many products were
   * removed.
   */
  const remove = async (products: ProductRecord[]) => {
    let count = 0;
    let failed: Outcome | undefined;
    setRunning(true);
    for (const { id } of products) {
      const last = await dispatch(deleteProductCart(id));
      if (deleteProductCart.done.match(last)) count += 1;
      else failed = last;
      if (isFailure(last) && !isRefused(last)) break;
    }
    setRunning(false);
    if (!count && failed) error.tell(failed);
    return count;
  };
  return {
    remove,
    /** For products that were sold after the cart was loaded. The buyer herself may have bought them. */
    removeAndTell: async (products: ProductRecord[]) => {
      const { products: own = [] } = (await boughtLately(products)) ?? {};
      if (own.length) error.show(ownText(own));
      const count = await remove(products.filter(({ id }) => own.every((one) => one.id !== id)));
      // The server has removed what she has bought.
      if (own.length) await dispatch(getUserCart());
      tell({ cart: getState().user.cart, count });
    },
    /** The number of products in the notice. While it is 0, there is no notice. */
    count: running ? 0 : told?.cart === cart ? told.count : gone.length,
    close: () => {
      tell({ cart, count: 0 });
      if (gone.length) void remove(gone);
    },
    errorDialog: error.dialog,
  };
}

export type Removal = Pick<ReturnType<typeof useRemoval>, 'remove' | 'removeAndTell'>;
