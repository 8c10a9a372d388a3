import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { useAppSelector } from '~/state/hooks';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { CheckoutSummary } from '../shared/CheckoutSummary';
import { ConfirmOrderCard } from './ConfirmOrderCard';

interface ConfirmOrderLayoutProps {
  onConfirm: () => unknown;
  processing: boolean;
  /** Shown instead of the total and its label. */
  totalText?: string;
  totalAmount?: string;
  /** The chosen way to pay. */
  children: ReactNode;
}

/** Shows the purchase once more before the buyer pays. */
export function ConfirmOrderLayout({ onConfirm, children, ...summary }: ConfirmOrderLayoutProps) {
  const order = useAppSelector(({ checkout }) => checkout.order);
  // Keeps the orders, because the purchase is removed from the store while this page is still visible.
  const [orders, setOrders] = useState<OrderRecord[]>([]);
  if (orders.length === 0 && order?.purchase_orders.length) setOrders(order.purchase_orders);
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.content}>
        {orders.map((one) => (
          <ConfirmOrderCard key={one.id} order={one} />
        ))}
        {children}
      </ScrollArea>
      <View style={styles.band}>
        <CheckoutSummary
          editable={false}
          getDataFromOrder
          confirmation
          handleContinue={onConfirm}
          {...summary}
        />
      </View>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 10, padding: 10 },
  band: { backgroundColor: ThemeColors.cream },
});
