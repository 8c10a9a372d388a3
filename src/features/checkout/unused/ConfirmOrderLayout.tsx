/*
 * Lays out the last look at a purchase: a card for each order, the chosen way to pay below them,
 * and a band with the summary and its button. The orders come from the store by `groupId`, and the
 * caller brings the payment and the state of its processing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { CheckoutSummary } from '../shared/CheckoutSummary';
import { ConfirmOrderCard } from './ConfirmOrderCard';

/**
 * Apart from `onConfirm` and `children`, these props go on to `CheckoutSummary` under the same
 * names. A prop added here reaches it too.
 */
interface ConfirmOrderLayoutProps {
  groupId: number;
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
  // Undefined while the store has no group for this id. Then the cards are missing, but the
  // children and the summary are still drawn.
  const order = useAppSelector(({ checkout }) => checkout.purchases[summary.groupId]?.group);
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.content}>
        {order?.purchase_orders.map((one) => (
          <ConfirmOrderCard key={one.id} order={one} groupId={summary.groupId} />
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
