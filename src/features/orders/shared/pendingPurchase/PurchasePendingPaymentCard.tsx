import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { formatDateInWords } from '~/base/dates';
import { isWaiting, paymentLabel, paymentStep } from '~/base/orders/payment';
import { wholePurchase } from '~/base/orders/wholePurchase';
import { getMessage } from '~/base/orders/statusText';
import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { paymentState } from '~/base/purchase/paymentState';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { openGateway } from '~/blocks/orders/openGateway';
import { useUnanswered } from '~/blocks/orders/unanswered';
import { navigate } from '~/navigation/navigation';
import { setOrder } from '~/state/checkout/paymentCreators';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { getOrderById } from '~/state/order/creators';
import type { AppStore } from '~/state/store';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofText } from '~/ui/text';
import { CancelPurchaseModal } from './CancelPurchaseModal';
import { contentsOf } from './contentsOf';
import { isLate, PaymentButtons } from './PaymentButtons';
import { PaymentInReview } from './PaymentInReview';
import { UnansweredNote } from './UnansweredNote';
import { WaitingForPayment, type WaitingForPaymentProps } from './WaitingForPayment';

interface PurchasePendingPaymentCardProps {
  /** An order or a whole purchase. */
  order: OrderRecord | OrderGroupRecord;
}

/** The state of an unpaid purchase, and what the buyer can do about it. */
export function PurchasePendingPaymentCard({ order }: PurchasePendingPaymentCardProps) {
  const { dispatch, getState } = useStore() as AppStore;
  const { id, status, date_created, financial_record_in: payment } = order;
  const [cancelling, setCancelling] = useState(false);
  const isGroup = 'purchase_orders' in order;
  const reload = () => void (isGroup || dispatch(getOrderById(id)));
  const { takesMoney, until } = useUnanswered(wholePurchase(order).id, reload);
  // While her card may be charged, she must not pay with the data of an earlier way to pay.
  const isPaused = until !== undefined;
  // All orders of a whole purchase share one payment, so they can't be cancelled one by one.
  const standsAlone = isGroup || !order.purchase_order_group;
  const cancel = standsAlone ? () => setCancelling(true) : undefined;
  const leave = (isCancelled?: boolean) => {
    setCancelling(false);
    // She may just have learned that she has paid it on another phone.
    const { currentOrder, currentOrderGroup } = getState().order;
    const now = isGroup ? currentOrderGroup : currentOrder;
    const { status: newStatus = status } = now.id === id ? now : order;
    // No tab lists a cancelled purchase that was never confirmed.
    const tab = isCancelled && isWaiting(order) ? 'cancelled' : tabOf(purchaseTabs, newStatus);
    // If it still waits for its payment, the list stays as she has left it, with her search.
    navigate('MyPurchases', tab === 'pending' ? undefined : { tab });
  };

  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={15}>{formatDateInWords(date_created)}</ZofText>
      {(takesMoney || status === 'STATUS_CREATED') && <UnansweredNote order={order} until={until} />}
      {payment && !isPaused ? (
        <Payment order={order} payment={payment} onCancel={cancel} />
      ) : (
        <PaymentButtons order={order} onCancel={cancel} disabled={isPaused} />
      )}
      <CancelPurchaseModal
        visible={cancelling}
        onClose={leave}
        orderId={id}
        orderGroup={isGroup}
        extraText={isGroup ? contentsOf(order) : undefined}
      />
    </ContentCard>
  );
}

/** The payment waits for the staff, for the gateway or for the buyer. */
function Payment({ order, payment, onCancel }: WaitingForPaymentProps) {
  const { dispatch, getState } = useStore() as AppStore;
  const way = paymentLabel(payment);
  const pay = () => {
    const { id } = wholePurchase(order);
    const purchase = lastReadPurchase(id, getState());
    // As an earlier purchase, it isn't deleted if she cancels on the gateway's page.
    if (purchase) dispatch(setOrder(purchase));
    openGateway(id, payment);
  };
  switch (paymentStep(order)) {
    case 'receipt':
      return (
        <PaymentInReview
          title="COMPROBANTE EN REVISIÓN"
          way={way}
          text={`Puede tardar hasta ${terms.hoursToCheckReceipt} hs hábiles`}
        />
      );
    case 'gateway':
      return (
        <>
          <PaymentInReview
            title="PROCESANDO PAGO"
            red
            way={way}
            text="Una vez que se confirme el pago, se confirmará el pedido"
          />
          {paymentState(order) === 'awaited' && (
            <>
              {!!order.checkpoint && (
                <ZofText fontSize={15} style={styles.until}>
                  {getMessage(order)}
                </ZofText>
              )}
              {!!payment.preference_id && !isLate(order) && (
                <PrimaryButton text="Pagar" onPress={pay} style={styles.pay} />
              )}
              <PaymentButtons order={order} onCancel={onCancel} />
            </>
          )}
        </>
      );
    case 'buyer':
      return <WaitingForPayment order={order} payment={payment} onCancel={onCancel} />;
  }
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', rowGap: 12 },
  until: { textAlign: 'center' },
  pay: { alignSelf: 'stretch' },
});
