import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { isOnSale } from '~/base/sanctions';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isServersFault, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { deleteProductCart } from '~/state/users/cartCreators';

/** Takes products out of the cart. What nobody can buy any more goes by itself once the buyer was told. */
export function useRemoval(cart: ProductRecord[]) {
  const { dispatch, getState } = useStore() as AppStore;
  const error = useErrorDialog();
  const [running, setRunning] = useState(false);
  /** What was said of this cart last; 0 once that was read. */
  const [told, tell] = useState<{ cart: ProductRecord[]; count: number }>();
  const gone = cart.filter((product) => !isOnSale(product));

  /** One after the other: each answer is the whole cart. Answers how many are out. */
  const remove = async (products: ProductRecord[]) => {
    let count = 0;
    let failed: Outcome | undefined;
    setRunning(true);
    for (const { id } of products) {
      const last = await dispatch(deleteProductCart(id));
      if (deleteProductCart.done.match(last)) count += 1;
      else failed = last;
      if (isServersFault(last)) break;
    }
    setRunning(false);
    if (!count && failed) error.tell(failed);
    return count;
  };
  return {
    remove,
    /** For what turned out to be gone after the cart had come. */
    removeAndTell: async (products: ProductRecord[]) => {
      const count = await remove(products);
      tell({ cart: getState().user.cart, count });
    },
    /** How many products the buyer is told of now. */
    count: running ? 0 : told?.cart === cart ? told.count : gone.length,
    close: () => {
      tell({ cart, count: 0 });
      if (gone.length) void remove(gone);
    },
    errorDialog: error.dialog,
  };
}

export type Removal = Pick<ReturnType<typeof useRemoval>, 'remove' | 'removeAndTell'>;
