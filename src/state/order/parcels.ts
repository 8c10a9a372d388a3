import { ownShipment, returnShipment } from '~/base/orders/shipments';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { checkoutService } from '../checkout/service';
import { ask, type Asked } from '../core/ask';
import { record } from '../core/body';
import type { AppThunk } from '../store';
import { orderNow } from './now';
import { orderService } from './service';

type Sent = AppThunk<Promise<Asked<true>>>;

/** Correo Argentino takes a parcel at each of its branches: all that it needs is a label. */
export const makeLabel =
  (orderId: number): Sent =>
  (dispatch) =>
    ask(() => orderService.createShipment(orderId), undefined, 200, {
      of: `label of ${orderId}`,
      find: async () => !!ownShipment(await dispatch(orderNow(orderId)))?.ref_id,
    });

/** A sale, a sale that had a label from another branch, or what a buyer sends back. */
const ways = {
  sale: orderService.createShipment,
  move: orderService.createChangeShipment,
  return: orderService.createChangeShipping,
};
export type ParcelWay = keyof typeof ways;

/** The other carriers make the label for the branch where the parcel will be handed in. */
export const handInAt =
  (orderId: number, { id: store, display_name: name }: CarrierBranchRecord, way: ParcelWay): Sent =>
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
