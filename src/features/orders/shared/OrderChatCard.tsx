/*
 * Shows the other party of an order and leads to the chat with her. The unread dot depends on two
 * things: the seen flags that came with the order, and the order object remembered when the chat
 * was opened from here. Opening the chat hides the dot at once, and a newly loaded order lets its
 * own flags decide again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

interface OrderChatCardProps {
  order: OrderRecord;
  isSeller: boolean;
}

/** Opens the chat. A dot shows that there are messages that the user hasn't read. */
export function OrderChatCard({ order, isSeller }: OrderChatCardProps) {
  // The order that was shown when the user opened the chat. Its messages still count as unread until the order is
  // loaded again.
  const [read, setRead] = useState<OrderRecord>();
  // Only the first comment is looked at, so the list must begin with the newest one. If it is
  // missing or empty, last is undefined and there is no dot.
  const [last] = order.comments ?? [];
  const isUnread = last !== undefined && !(isSeller ? last.seen_by_seller : last.seen_by_buyer);
  // A buyer sees only the first seller. The list may be empty, hence the optional access below.
  const other = isSeller ? order.buyer : order.sellers[0];
  const open = () => {
    // Keeps the object and not the id, because the same order loaded again must count as
    // different.
    setRead(order);
    openNew('OrderChat', { orderId: order.id, isSeller });
  };
  return (
    <ContentCard style={styles.card}>
      <ZofText fontSize={18}>{`Chatea con la ${isSeller ? 'compradora' : 'vendedora'}`}</ZofText>
      <Press onPress={open} style={styles.row}>
        <UserPhoto small media={other?.media} size={44} />
        <View style={styles.texts}>
          <ZofMediumText fontSize={17}>{other?.username}</ZofMediumText>
          <View style={styles.link}>
            <ZofLightText fontSize={15} style={styles.underlined}>
              Ir al chat
            </ZofLightText>
            {isUnread && read !== order && (
              <View accessible accessibilityLabel="Hay mensajes sin leer" style={styles.dot} />
            )}
          </View>
        </View>
      </Press>
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  texts: { flex: 1, rowGap: 2 },
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  underlined: { textDecorationLine: 'underline' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ThemeColors.zofRed },
});
