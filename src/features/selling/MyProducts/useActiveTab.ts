import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useTab } from '~/blocks/useTab';
import { getProductsTotal } from '~/state/auth/accountCreators';
import type { ProductTotals } from '~/state/auth/state';
import { useAppSelector } from '~/state/hooks';
import { setStateActiveTab } from '~/state/profile/ownProductCreators';
import type { MyProductsTab } from '~/state/profile/tabs';
import type { AppStore } from '~/state/store';

/** The tabs with products for which the seller has to do something: first those with an offer, which soon ends. */
const toDo = ['saleProducts', 'rejectedProducts'] as const;

/**
 * The server's links to this page don't say what they are about. So this is the tab that has got more products since
 * the last count. If there is none, the seller may have pressed the same notification again: then it is the `last` tab,
 * or else one that has any products.
 */
function waitingTab(last: MyProductsTab, before: Partial<ProductTotals>, now: Partial<ProductTotals>) {
  const hasMore = (tab: MyProductsTab) => (now[tab] ?? 0) > (before[tab] ?? 0);
  const isLast = (tab: MyProductsTab) => tab === last && now[tab];
  return toDo.find(hasMore) ?? toDo.find(isLast) ?? toDo.find((tab) => now[tab]) ?? 'sellingProducts';
}

/**
 * The open tab, and the function that opens another one. The store keeps it, also for the next visit. If a link or
 * another page has named a tab, that one replaces it. It is undefined until the server has said which products wait for
 * the seller.
 */
export function useActiveTab(): [MyProductsTab | undefined, (tab: MyProductsTab) => void] {
  const { dispatch, getState } = useStore() as AppStore;
  const { tab: named, open: name } = useTab<'MyProducts'>();
  const active = useAppSelector(({ profile }) => profile.activeTab);
  const choose = (tab: MyProductsTab) => {
    dispatch(setStateActiveTab(tab));
    name(undefined);
  };
  const totals = () => getState().auth.totals_myproducts;
  const follow = useEffectEvent(async (isOver: () => boolean) => {
    if (!named) return;
    if (named !== 'waiting') return choose(named);
    const before = totals();
    await dispatch(getProductsTotal());
    if (!isOver()) choose(waitingTab(active, before, totals()));
  });
  useEffect(() => {
    let isOver = false;
    void follow(() => isOver);
    return () => {
      isOver = true;
    };
  }, [named]);
  return [named === 'waiting' ? undefined : (named ?? active), choose];
}
