import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { orderQuery } from '~/base/orders/lists';
import { usePages, type Pages } from '~/blocks/pages/usePages';
import { DROPPED, isFailure, type Outcome } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { getBuyerOrderGroups, getBuyerOrders, getSellerOrders } from '~/state/order/listCreators';
import type { GroupListKey, OrderListKey, OrderState } from '~/state/order/state';
import type { AppState, AppStore } from '~/state/store';
import type { Row, Tab } from './tab';

const PAGE = 20;
const NOTHING: never[] = [];

/** The list in the store, or an empty one if the store still has the result of another search. */
const held = <Key extends OrderListKey | GroupListKey>(order: OrderState, key: Key, search: string) =>
  order.asked[key]?.search === search ? order[key] : NOTHING;

/**
 * Loads the rows of a tab page by page. Its orders and its whole purchases are two lists on the server, so each
 * page needs two requests with their own offsets.
 */
export function useOrders(tab: Tab, words: string): { rows: Row[]; pages: Pages } {
  const { dispatch, getState } = useStore() as AppStore;
  const search = orderQuery(words, tab.statuses);
  const sort = tab.newestFirst ? 'DESC' : 'ASC';
  const { orders: orderKey, groups: groupKey } = tab;
  const orders = useAppSelector(({ order }) => held(order, orderKey, search));
  const groups = useAppSelector(({ order }) => (groupKey ? held(order, groupKey, search) : NOTHING));
  const rows = useMemo(() => [...groups, ...orders], [groups, orders]);

  const hasMore = (key: OrderListKey | GroupListKey, { order }: AppState = getState()) =>
    order.asked[key]?.search !== search || !order.asked[key].isLast;
  const next = (key: OrderListKey | GroupListKey, append: boolean) =>
    append ? held(getState().order, key, search).length : 0;

  const ask = async (_page: number, append: boolean, size: number): Promise<Outcome> => {
    const askOrders = tab.isSale ? getSellerOrders : getBuyerOrders;
    const answers = await Promise.all([
      groupKey &&
        (!append || hasMore(groupKey)) &&
        dispatch(getBuyerOrderGroups(groupKey, search, next(groupKey, append), size, sort)),
      (!append || hasMore(orderKey)) &&
        dispatch(askOrders(orderKey, search, next(orderKey, append), size, sort)),
    ]);
    const came = answers.filter((answer) => !!answer);
    return came.find((answer) => answer === DROPPED || isFailure(answer)) ?? came[0] ?? DROPPED;
  };
  const pages = usePages({
    ask,
    hasMore: () => hasMore(orderKey) || (groupKey !== undefined && hasMore(groupKey)),
    held: rows.length,
    size: PAGE,
    // Orders may change while the user looks at other pages.
    reload: 'visits',
  });
  return { rows, pages };
}
