/*
 * Loads the order from the seller's side and shows it with the cards that belong to its status.
 */
import { saleTabs, tabOf } from '~/base/orders/tabs';
import { DetailPage } from '../shared/DetailPage';
import { OrderDetailBody } from '../shared/OrderDetailBody';
import { useOrderOfSide } from '../shared/useOrderOfSide';
import { saleCards } from './ofSales';

/** A sale, as its seller sees it. */
export default function SaleDetail() {
  return (
    <DetailPage loaded={useOrderOfSide('seller')}>
      {(order) => {
        // A status may belong to no tab. The body then gets no cards, and the lookup in saleCards
        // is skipped.
        const tab = tabOf(saleTabs, order.status);
        return <OrderDetailBody isSeller order={order} cards={tab && saleCards[tab]} />;
      }}
    </DetailPage>
  );
}
