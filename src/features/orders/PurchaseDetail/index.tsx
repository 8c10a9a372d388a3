import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { useParams } from '~/navigation/useParams';
import { purchaseCards } from '../shared/cards/ofPurchases';
import { DetailPage } from '../shared/DetailPage';
import { OrderDetailBody } from '../shared/OrderDetailBody';
import { useOrderOfSide } from '../shared/useOrderOfSide';

/** An order, as its buyer sees it. */
export default function PurchaseDetail() {
  const { status } = useParams<'PurchaseDetail'>();
  return (
    <DetailPage loaded={useOrderOfSide('buyer')}>
      {(order) => {
        const tab = tabOf(purchaseTabs, order.status, status);
        return (
          <OrderDetailBody order={order} isPending={tab === 'pending'} cards={tab && purchaseCards[tab]} />
        );
      }}
    </DetailPage>
  );
}
