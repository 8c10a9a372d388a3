/*
 * Loads an order for the buyer's side, finds the tab of its status and gives the body the cards of
 * that tab.
 */
import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { DetailPage } from '../shared/DetailPage';
import { OrderDetailBody } from '../shared/OrderDetailBody';
import { useOrderOfSide } from '../shared/useOrderOfSide';
import { purchaseCards } from './ofPurchases';

/** An order, as its buyer sees it. */
export default function PurchaseDetail() {
  return (
    <DetailPage loaded={useOrderOfSide('buyer')}>
      {(order) => {
        // If no tab is found, `tab &&` skips the lookup in purchaseCards.
        const tab = tabOf(purchaseTabs, order.status);
        return (
          <OrderDetailBody order={order} isPending={tab === 'pending'} cards={tab && purchaseCards[tab]} />
        );
      }}
    </DetailPage>
  );
}
