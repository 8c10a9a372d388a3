/*
 * Lets a buyer ask to exchange items of an order, send them back or withdraw the request. Each
 * handler gets the order from boughtOrder. The request arrives as a form, in which the products
 * are JSON texts and the photos of all products form one flat list, shared out by image_count.
 */
import { member } from '../core/call';
import { type Field, file, id, integer, list, oneOf, optional, record, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { handInOf } from '../data/destinations';
import { found } from '../data/find';
import { keepUpload } from '../data/photos';
import { askExchange, sendBack, withdrawExchange } from '../trade/exchanges';
import { boughtOrder } from '../trade/find';
import { tellSellers } from '../trade/news';
import { orderRecord } from '../trade/orderRecords';

const item = record({
  id,
  motive: oneOf('SIZE', 'BAD_PRODUCT', 'BAD_DESCRIPTION', 'WRONG_PRODUCT'),
  image_count: integer(0, 100),
  comment: optional(text),
});

/** A form can't hold objects, so each of its products is JSON text. */
const itemText: Field<ReturnType<typeof item>> = (value, name) => {
  // Text that isn't JSON and JSON of the wrong shape both end in the catch, so the sender gets one
  // message for either.
  try {
    return item(JSON.parse(text(value, name)), name);
  } catch {
    throw refuse(400, `${name} must tell an item, its motive and its photos`);
  }
};

export const exchanges = [
  member(
    'POST /orders/{id}/refunds',
    { body: { purchased_product: list(itemText), files: optional(list(file)) } },
    ({ me, market, path, body: { purchased_product: wanted, files = [] } }) => {
      const order = boughtOrder(market, me, path.id);
      let used = 0;
      // Photos are dealt out in the order of the products. With counts 2 and 1, the first takes
      // files 0 and 1 and the second takes file 2, because slice reads its start before used
      // grows.
      const asked = wanted.map(({ id, motive, image_count, comment = '' }) => ({
        item: found(order.items.find((one) => one.id === id)),
        motive,
        comment,
        photos: files.slice(used, (used += image_count)).map((photo) => keepUpload(market, photo)),
      }));
      // Slice doesn't fail when files run out, so this comparison finds the gap: counts adding up
      // to 3 with 2 files are refused before the exchange is asked for.
      if (used !== files.length) throw refuse(400, 'There are more or fewer photos than said');
      askExchange(order, asked);
      tellSellers(market, order, 'La compradora pidió un cambio', new Date());
      return orderRecord(order, me);
    },
  ),
  member('POST /orders/{id}/changes', { body: { shippingAddress: id } }, ({ me, market, path, body }) => {
    sendBack(market, boughtOrder(market, me, path.id), handInOf(me, body.shippingAddress));
    return {};
  }),
  member('DELETE /orders/{id}/change', {}, ({ me, market, path }) => {
    const order = boughtOrder(market, me, path.id);
    withdrawExchange(order);
    return orderRecord(order, me);
  }),
];
