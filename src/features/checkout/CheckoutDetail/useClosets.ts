import { useCallback, useMemo, useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch } from '~/state/hooks';
import { showToast } from '~/state/settings/slice';
import { groupsOf, type CartSellerGroup } from './groups';

const leftOut = (what: string) =>
  showToast({ message: `Eliminaste ${what} de tu compra`, type: 'warning', duration: 2000 });

/** When the cart changes, the closets that the buyer has left out stay left out. All others are chosen. */
function closetsOf(cart: ProductRecord[], last: CartSellerGroup[]) {
  const unchecked = new Set(last.filter(({ checked }) => !checked).map(({ userId }) => userId));
  return groupsOf(cart).map((group) => ({ ...group, checked: !unchecked.has(group.userId) }));
}

/** The closets of the cart, and which of them the buyer has chosen. */
export function useClosets(cart: ProductRecord[]) {
  const dispatch = useAppDispatch();
  const [built, setBuilt] = useState(() => ({ cart, groups: groupsOf(cart) }));
  if (built.cart !== cart) setBuilt({ cart, groups: closetsOf(cart, built.groups) });
  const { groups } = built;

  /** Keeps the objects of the other closets, so that their rows don't re-render. */
  const tick = useCallback(
    (checked: boolean, userId?: number) =>
      setBuilt((last) => ({
        cart: last.cart,
        groups: last.groups.map((group) =>
          group.checked === checked || (userId ?? group.userId) !== group.userId
            ? group
            : { ...group, checked },
        ),
      })),
    [],
  );
  const toggle = useCallback(
    ({ userId, checked, products: [product] }: CartSellerGroup) => {
      tick(!checked, userId);
      if (checked) dispatch(leftOut(`el vestidor ${product!.user.username.toUpperCase()}`));
    },
    [tick, dispatch],
  );

  const allChecked = groups.every(({ checked }) => checked);
  const toggleAll = () => {
    tick(!allChecked);
    if (allChecked) dispatch(leftOut('todos los vestidores'));
  };
  const chosen = useMemo(
    () => groups.filter(({ checked }) => checked).flatMap(({ products }) => products),
    [groups],
  );
  return { groups, toggle, allChecked, toggleAll, chosen };
}
