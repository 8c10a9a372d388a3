import { isWaiting } from '~/base/orders/payment';
import { getMessage, statusText } from '~/base/orders/statusText';
import { purchaseTabs, tabOf, type PurchaseTab } from '~/base/orders/tabs';
import { mayBePaid } from '~/base/purchase/paymentState';
import type { OrderGroupRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ZofMediumText } from '~/ui/text';
import { useOrderGroup } from '../shared/useOrder';
import type { Cards } from '../shared/cards';
import { PurchasePendingPaymentCard } from '../shared/pendingPurchase/PurchasePendingPaymentCard';
import { PurchaseCancelledCard } from '../shared/PurchaseCancelledCard';
import { DetailPage } from '../shared/DetailPage';
import { OrderCard } from '../shared/OrderCard';
import { OrderSummaryCard } from '../shared/OrderSummaryCard';

/**
 * The card above a whole purchase, by the tab to which it belongs. The cards for its single orders are on the
 * pages of these orders.
 */
const groupCards: Record<PurchaseTab, Cards<OrderGroupRecord>> = {
  pending: { above: PurchasePendingPaymentCard },
  inProcess: {},
  finished: {},
  cancelled: { above: PurchaseCancelledCard },
};

/** A whole purchase, with its order from each closet. */
export default function PurchaseGroupDetail() {
  const { orderId: groupId } = useParams<'PurchaseGroupDetail'>();
  useHeader({ title: `Orden ${groupId}` });
  return (
    <DetailPage loaded={useOrderGroup(groupId)}>
      {(group) => {
        // The buyer has tried to pay an unconfirmed purchase, otherwise nothing would lead to it.
        const isUnconfirmed = group.status === 'STATUS_CREATED';
        const tab = isUnconfirmed ? 'pending' : tabOf(purchaseTabs, group.status);
        const Above = tab && groupCards[tab].above;
        // The buyer has paid, and the staff or the gateway still have to confirm it.
        const isInReview = mayBePaid(group);
        return (
          <>
            {Above && <Above order={group} />}
            <OrderSummaryCard order={group} />
            {group.purchase_orders.map((order) => (
              <OrderCard
                key={order.id}
                showTotalProducts
                item={order}
                onPress={() => openNew('PurchaseDetail', { orderId: order.id })}
              >
                <ZofMediumText fontSize={15}>
                  {isInReview && isWaiting(order) ? getMessage(group) : statusText(order)}
                </ZofMediumText>
              </OrderCard>
            ))}
          </>
        );
      }}
    </DetailPage>
  );
}
