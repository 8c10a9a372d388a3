/*
 * Keeps the loaded lists, the open order and purchase, the tracking events and the exchange being
 * prepared. Three sets of cases work on this one state. An order can be in a list and open at the
 * same time, so most responses with an order update both places through `updateRows`. That
 * function depends on the search which the list cases save in `asked`.
 */
import dayjs from '~/base/dayjs';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { withPage } from '../core/paging';
import { sliceOf, type SliceCases } from '../core/sliceOf';
import * as exchange from './exchangeFamilies';
import * as f from './families';
import * as lists from './listFamilies';
import { groupLists, initialOrder, orderLists, type OrderListKey, type OrderState } from './state';

/** The sales and purchases of each tab. */
const tabs: SliceCases<OrderState> = {
  cases: (on) => {
    for (const { done } of [lists.getSellerOrders, lists.getBuyerOrders]) {
      on.addCase(done, (state, { payload: { key, data, reset, search, isLast } }) => {
        state[key] = withPage(state[key], data, !reset);
        // Must be saved together with the rows. Without a search, `updateRows` would find no
        // matching status and remove a row as soon as its order is loaded again.
        state.asked[key] = { search, isLast };
      });
    }
    on.addCase(lists.getBuyerOrderGroups.done, (state, { payload: { key, data, reset, search, isLast } }) => {
      state[key] = withPage(state[key], data, !reset);
      state.asked[key] = { search, isLast };
    });
    const cancelled = [
      [lists.cancelOrder.done, 'pendingOrders'],
      [lists.cancelOrderAsBuyer.done, 'buyingPendingOrders'],
      [lists.cancelOrderGroupAsBuyer.done, 'buyingPendingOrderGroups'],
    ] as const;
    for (const [step, key] of cancelled) {
      on.addCase(step, (state, { payload: gone }) => {
        // `key` can name a list of orders or of purchases, and TypeScript would reject a direct
        // assignment to such a mixed key.
        Object.assign(state, { [key]: state[key].filter(({ id }) => id !== gone) });
      });
    }
  },
};

/** Updates the row of an order or a purchase. If its new status doesn't belong to a tab, the row is removed there. */
function updateRows(state: OrderState, order: OrderRecord | OrderGroupRecord) {
  // Orders and purchases are looked up in their own lists only, so an equal id can't mix them up.
  const keys = Object.keys('purchase_orders' in order ? groupLists : orderLists) as OrderListKey[];
  for (const key of keys) {
    const at = state[key].findIndex(({ id }) => id === order.id);
    // An order that isn't in a list is not added to it, even if its new status would fit. It
    // appears there when the list is loaded.
    if (at < 0) continue;
    if (state.asked[key]?.search.includes(`=${order.status}`)) state[key][at] = order as OrderRecord;
    else state[key].splice(at, 1);
  }
}
function show(state: OrderState, order: OrderRecord) {
  state.currentOrder = order;
  updateRows(state, order);
}

/** The order and the purchase that were loaded last. */
const current: SliceCases<OrderState> = {
  cases: (on) => {
    on.addCase(f.getOrderById.done, (state, { payload }) => show(state, payload));
    on.addCase(f.orderSeen, (state, { payload }) => {
      // `orderSeen` also comes from checks in the background, for instance whether a sale has a
      // label. Such an order must not replace another one that is open, but its rows are updated
      // in any case.
      if (state.currentOrder.id === payload.id) state.currentOrder = payload;
      updateRows(state, payload);
    });
    on.addCase(f.groupSeen, (state, { payload }) => {
      if (state.currentOrderGroup.id === payload.id) state.currentOrderGroup = payload;
      updateRows(state, payload);
    });
    for (const { done } of [f.getOrderGroupById, f.getOrderGroup]) {
      on.addCase(done, (state, { payload }) => {
        state.currentOrderGroup = payload;
        updateRows(state, payload);
      });
    }
    on.addCase(f.getTracking.done, (state, { payload }) => {
      state.orderTracking = payload;
    });
    on.addCase(f.resetTracking, (state) => {
      state.orderTracking = [];
    });

    on.addCase(f.sendReview.done, (state, { payload: review, orderId }) => {
      // The open order and the row are looked up separately, since either may be missing.
      if (state.currentOrder.id === orderId) state.currentOrder.review = review;
      const listed = state.buyingFinishedOrders.find(({ id }) => id === orderId);
      if (listed) listed.review = review;
    });
    on.addCase(f.sendAnswer.done, ({ currentOrder }, { payload, orderId }) => {
      if (currentOrder.id === orderId && currentOrder.review)
        currentOrder.review.answer = payload.review.answer;
    });
    on.addCase(f.sellOn.done, ({ currentOrder }, { payload }) => {
      const item = currentOrder.products?.find(({ id }) => id === payload.prodId);
      // The response brings no date, so the current time of the device marks the product as sold
      // on.
      if (item) item.republished_as = dayjs().format();
    });
  },
};

/** Exchanges. If the user has opened another order meanwhile, the response doesn't replace that one. */
const change: SliceCases<OrderState> = {
  cases: (on) => {
    on.addCase(exchange.requestChange.done, (state, { payload }) => {
      if (state.currentOrder.id === payload.id) show(state, payload);
    });
    on.addCase(exchange.cancelChange.done, (state, { order }) => {
      const { id, purchase_order_group } = state.currentOrder;
      // The response lacks the purchase, so it is taken from the open order. That is correct only
      // while both have the same id. Without an order in the action, nothing changes.
      if (order && order.id === id) show(state, { ...order, purchase_order_group });
    });
    on.addCase(exchange.setProductsToChange, (state, { payload }) => {
      state.changeProducts = payload;
    });
    on.addCase(exchange.setProductImagesToChange, (state, { payload }) => {
      // New photos are added to the earlier ones, while `setProductsToChange` replaces its list.
      // Photos therefore stay until they are cleared.
      state.changeImages.push(...payload);
    });
    on.addCase(exchange.cleanProductImagesToChange, (state) => {
      state.changeImages = [];
    });
  },
};

export const orderSlice = sliceOf(initialOrder, [tabs, current, change]);
