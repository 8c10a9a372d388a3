import { ownShipment, returnShipment } from '~/base/orders/shipments';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { checkoutService } from '../checkout/service';
import { ask } from '../core/ask';
import { record } from '../core/body';
import type { Asking } from '../core/request';
import type { AppThunk } from '../store';
import { orderNow } from './now';
import { orderService } from './service';

/** Whether a sale has a shipping label. Rejects if the order can't be loaded. */
export const hasLabel =
  (orderId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    !!ownShipment(await dispatch(orderNow(orderId)))?.ref_id;

/** Makes the label for Correo Argentino, which accepts a parcel at any of its branches. */
export const makeLabel =
  (orderId: number): Asking =>
  (dispatch) =>
    ask(() => orderService.createShipment(orderId), undefined, 200, {
      of: `label of ${orderId}`,
      find: () => dispatch(hasLabel(orderId)),
    });

/** To send a sale, to hand it in at another branch than its label says, and to return products in an exchange. */
const ways = {
  sale: orderService.createShipment,
  move: orderService.createChangeShipment,
  return: orderService.createChangeShipping,
};
export type ParcelWay = keyof typeof ways;

/** Makes the label for any other carrier, which needs the branch where the parcel will be handed in. */
export const handInAt =
  (orderId: number, { id: store, display_name: name }: CarrierBranchRecord, way: ParcelWay): Asking =>
  (dispatch) => {
    const send = async () => {
      const saved = await checkoutService.postShippingStore({ store }, way === 'return', true);
      return ways[way](orderId, { shippingAddress: record(saved.data, 'id').id });
    };
    return ask(send, undefined, 200, {
      of: `${way} ${orderId} from ${store}`,
      find: async () => {
        const order = await dispatch(orderNow(orderId));
        const parcel = way === 'return' ? returnShipment(order) : ownShipment(order);
        return !!parcel?.ref_id && parcel.origin_shipping_address?.store.display_name === name;
      },
    });
  };
