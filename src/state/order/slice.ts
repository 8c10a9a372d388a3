import type { OrderRecord } from '~/base/records/order';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface OrderState {
  status: string | null;
  loading: boolean;
  /** The last one that was loaded, which may be another than a page has just asked for. */
  currentOrder: Partial<OrderRecord>;
}
const initial: OrderState = { status: null, loading: false, currentOrder: {} };

export const orderSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getOrderById.done, (state, { payload }) => {
        state.currentOrder = payload;
      });
    },
    flags: { loading: [f.getOrderById] },
  },
]);
