/*
 * Draws the number of the purchase and below it a card for each of its orders, entirely from the
 * `group` that it is given; it loads nothing itself. The numbers and the seller's row can be
 * pressed, and each opens its page through `openNew` with the id of the purchase, order or seller.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { softShadow } from '~/ui/layout/shadow';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

/** The finished purchase and its orders, with links to their pages. */
export const PurchaseOrderGroupSummary = ({ group }: { group: OrderGroupRecord }) => (
  <View style={styles.orders}>
    <Press onPress={() => openNew('PurchaseGroupDetail', { orderId: group.id })} style={styles.group}>
      <ZofBoldText fontSize={17}>Orden Nro: {group.id}</ZofBoldText>
    </Press>
    {group.purchase_orders.map((order) => (
      <OrderCard key={order.id} order={order} />
    ))}
  </View>
);

/**
 * The order's number and the seller's row are separate links, so the card itself can't be pressed.
 */
function OrderCard({ order }: { order: OrderRecord }) {
  // Only the first seller is shown. With an empty list `seller` is undefined, and the card keeps
  // just the order's number.
  const [seller] = order.sellers;
  return (
    <View style={styles.card}>
      <Press onPress={() => openNew('PurchaseDetail', { orderId: order.id })} style={styles.order}>
        <ZofBoldText fontSize={17}>Pedido Nro: {order.id}</ZofBoldText>
      </Press>
      {seller && (
        <Press onPress={() => openNew('ClosetDetailScreen', { userId: seller.id })} style={styles.seller}>
          <UserPhoto media={seller.media} size={50} />
          <View style={styles.texts}>
            <ZofBoldText fontSize={17} numberOfLines={1}>
              {seller.username}
            </ZofBoldText>
            <ZofMediumText fontSize={14}>Productos: {order.products.length}</ZofMediumText>
          </View>
        </Press>
      )}
    </View>
  );
}

/**
 * The minimum height of 44 gives the number links a larger touch area than their text alone.
 */
const styles = StyleSheet.create({
  orders: { rowGap: 16 },
  group: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  card: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  order: { minHeight: 44, justifyContent: 'center' },
  seller: { flexDirection: 'row', alignItems: 'center', columnGap: 14, paddingVertical: 6 },
  texts: { flex: 1, rowGap: 2 },
});
