import { saleTabs, tabOf } from '~/base/orders/tabs';
import { saleCards } from '../shared/cards/ofSales';
import { DetailPage } from '../shared/DetailPage';
import { OrderDetailBody } from '../shared/OrderDetailBody';
import { useOpenedTab } from '../shared/useOpenedTab';
import { useOrderOfSide } from '../shared/useOrderOfSide';

/** A sale, as its seller sees it. */
export default function SaleDetail() {
  const opened = useOpenedTab<'SaleDetail'>();
  return (
    <DetailPage loaded={useOrderOfSide('seller')}>
      {(order) => {
        const tab = tabOf(saleTabs, order.status, opened);
        return <OrderDetailBody isSeller order={order} cards={tab && saleCards[tab]} />;
      }}
    </DetailPage>
  );
}
