/*
 * Puts together the cards of an order's page in a fixed order: the tab's upper card, the whole
 * purchase, the products, the summary, the chat and the tab's lower cards. The tab decides through
 * cards what is added, and the same order object goes to each of these parts except the purchase
 * card, which gets the group.
 */
import { getMessage } from '~/base/orders/statusText';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { ZofMediumText } from '~/ui/text';
import type { Cards } from './cards';
import { OrderCard } from './OrderCard';
import { OrderChatCard } from './OrderChatCard';
import { OrderProductsList } from './OrderProductsList';
import { StateCard } from './OrderStateLine';
import { OrderSummaryCard } from './OrderSummaryCard';

interface OrderDetailBodyProps {
  order: OrderRecord;
  isSeller?: boolean;
  /** The order isn't paid yet. */
  isPending?: boolean;
  /** The additional cards for orders of this tab. */
  cards?: Cards<OrderRecord>;
}

/**
 * Used when no cards are passed: the status on top, nothing below, and no chat for a buyer.
 */
const inNoTab: Cards<OrderRecord> = { above: StateCard };

/** The content of an order's page, for its buyer and for its seller. */
export function OrderDetailBody({
  order,
  isSeller = false,
  isPending,
  cards = inNoTab,
}: OrderDetailBodyProps) {
  // The capital letter matters: JSX would take a lower-case name for a built-in element and not
  // for a component.
  const { above: Above, below = [], hasChat } = cards;
  // The seller doesn't get the card of the whole purchase, even if the order belongs to one.
  const group = isSeller ? undefined : order.purchase_order_group;
  return (
    <>
      {Above && <Above order={order} />}
      {group && (
        <OrderCard
          item={group}
          isPending={isPending}
          onPress={() => openNew('PurchaseGroupDetail', { orderId: group.id })}
        >
          {isPending && <ZofMediumText fontSize={16}>{getMessage(group)}</ZofMediumText>}
        </OrderCard>
      )}
      <OrderProductsList order={order} isSeller={isSeller} />
      <OrderSummaryCard order={order} isSeller={isSeller} />
      {(isSeller || hasChat) && <OrderChatCard order={order} isSeller={isSeller} />}
      {below.map((Below, index) => (
        <Below key={index} order={order} />
      ))}
    </>
  );
}
