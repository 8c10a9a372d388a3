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
  /** In place of the sum and what stands before it. */
  totalText?: string;
  totalAmount?: string;
  /** How it is paid. */
  children: ReactNode;
}

/** The purchase once more, before it is paid. */
export function ConfirmOrderLayout({ onConfirm, children, ...summary }: ConfirmOrderLayoutProps) {
  const order = useAppSelector(({ checkout }) => checkout.order);
  // They stay in sight while the page is left and the purchase given up.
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
