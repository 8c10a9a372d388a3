/*
 * Keeps a local copy of the loaded page together with the total over all pages. Each save shortens
 * that copy without a request, and the list is requested again when the copy runs out. It is page
 * 1 each time, because completed products drop out of the pending list and the remaining ones move
 * up.
 */
import { useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer } from '~/blocks/useAnswer';
import { ask } from '~/state/core/ask';
import { items, lists } from '~/state/core/body';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { showToast } from '~/state/settings/slice';
import { userService } from '~/state/users/service';

/** `left` includes the products on later pages. */
function savedMessage(left: number): string {
  if (left > 1) return `Producto editado! Te quedan ${left} productos`;
  if (left === 1) return 'Producto editado! Te queda 1 producto por editar';
  return 'Producto editado! Ya no te quedan productos con edicion pendiente';
}

/**
 * Loads the first page of products that lack tags or a colour. When the seller has completed them all, it loads the
 * next ones.
 */
export function usePendingEdition() {
  const dispatch = useAppDispatch();
  // Turns null into undefined, so that a missing user has one form for `useAnswer`.
  const user = useAppSelector(({ auth }) => auth.user) ?? undefined;
  const [left, setLeft] = useState({ products: [] as ProductRecord[], total: 0 });
  const { answer, ...load } = useAnswer(user, async (id) => {
    const { body } = await ask(
      () => userService.getPendingEditionProducts(id, 1),
      (raw) => {
        const { items: products = [], total } = lists(raw, 'items');
        return { products: items(products, 'id', 'size', 'tags', 'sub_sub_category'), total: Number(total) };
      },
    );
    // After a failure there is no body, so the products and the total stay as they were. The
    // answer itself is just a flag that loading succeeded; the data is in `left`.
    if (body) setLeft(body);
    return body && true;
  });

  // With two products loaded and a total of 3, the first save leaves one product and a total of 2.
  // The second leaves none and a total of 1, which starts the next load.
  const onSaved = (product: ProductRecord) => {
    const products = left.products.filter(({ id }) => id !== product.id);
    const total = left.total - 1;
    dispatch(showToast({ message: savedMessage(total), type: 'warning', duration: 2000 }));
    setLeft({ products, total });
    if (!products.length) load.retry();
  };
  // Returns the local copy, so a saved product disappears at once, but nothing before the first
  // load has succeeded.
  return { ...load, answer: answer && left.products, onSaved };
}
