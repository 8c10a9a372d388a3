import type { ProductRecord } from '~/base/records/product';
import { items, lists } from '../core/body';
import { creator } from '../core/request';
import { productNow } from '../product/now';
import type { AppState } from '../store';
import * as f from './ownProductFamilies';
import { profileService, type ChangedPricesRecord } from './service';

const onSale = ({ profile }: AppState) => profile.sellingProducts;

/**
 * Raises or lowers the prices of these products by a percentage. If it were carried out twice, the prices
 * would change twice. So all calls count as retries of the same request (`of`): after a failed one the prices
 * are read before the next one is sent, even if that has other products or another percentage.
 */
export const changeMassiveProductPrice = creator(
  f.changeMassiveProductPrice,
  (products: number[], percentage: number) => {
    let sent: f.MassiveChange | undefined;
    return {
      call: () => {
        sent = { products, percentage };
        return profileService.changeMassiveProductPrice(products, percentage);
      },
      deed: ({ dispatch, getState }) => {
        const before = new Map(onSale(getState()).products.map((one) => [one.id, one.selling_price]));
        let looked = Infinity;
        const isChanged = ({ id, selling_price }: ProductRecord) =>
          before.has(id) && before.get(id) !== selling_price;
        return {
          of: f.changeMassiveProductPrice.done.type,
          find: async () => {
            looked = Date.now();
            const found = await Promise.all(products.map((id) => dispatch(productNow(id))));
            const now = found.flatMap((product) => product ?? []);
            const success = now.filter(isChanged);
            return success.length > 0 && { success, failed: now.filter((one) => !isChanged(one)) };
          },
          // If the failed request has changed one of these products, the seller first sees its result, and
          // nothing is sent. If it has changed only others, the new request is sent.
          isWanted: (found: ChangedPricesRecord) => !!found.success.some(({ id }) => products.includes(id)),
          isKnown: () => {
            const { readAt = 0, products: rows } = onSale(getState());
            return readAt >= looked && products.every((id) => rows.some((row) => row.id === id));
          },
        };
      },
      expect: 'any',
      done: (body) => {
        const { success, failed = [] } = lists(body, 'success');
        return { successful: items(success, 'id'), failed: items(failed), sent };
      },
    };
  },
);
