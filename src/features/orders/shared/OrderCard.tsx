import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatCurrency } from '~/base/money';
import { closetsOf } from '~/base/orders/closets';
import { formatDateInWords } from '~/base/dates';
import { isWaiting, leftToPay } from '~/base/orders/payment';
import { sellerEarnings } from '~/base/orders/summary';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { counted, unbroken } from '~/base/texts';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface OrderCardProps {
  /** An order or a whole purchase. */
  item: OrderRecord | OrderGroupRecord;
  isSeller?: boolean;
  /** The order isn't paid or isn't sent yet. The card then shows when it began. */
  isPending?: boolean;
  /** Shows the number of products instead of the date, for the page of a whole purchase. */
  showTotalProducts?: boolean;
  onPress?: () => unknown;
  /** The status of the order. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Leaves out missing parts, such as the date of an order that was never paid. The non-breaking space keeps a new
 * line from beginning with the dot.
 */
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('\u00a0· ');

/** What the seller earns, or what the buyer has paid or still has to pay. */
function priceOf({ item, isSeller }: OrderCardProps): number {
  if (isSeller) return sellerEarnings(item as OrderRecord);
  if (isWaiting(item)) return leftToPay(item);
  return item.buying_total ?? item.total_products_buying_price + (item.total_shippings_price ?? 0);
}

function detailsOf({ item, isSeller, isPending, showTotalProducts }: OrderCardProps): string {
  const date = isPending
    ? item.date_accredited || item.date_created
    : item.date_finalized || item.date_accredited;
  const day = unbroken(formatDateInWords(date));
  if ('purchase_orders' in item) return joined(day, counted(item.total_purchase_orders, 'Pedido'));
  const { products, buyer, purchase_order_group: group } = item;
  const other = isSeller ? buyer.username : closetsOf(item);
  if (showTotalProducts) return joined(counted(products.length, 'producto'), other);
  return joined(day, other, group ? unbroken(`Orden ${group.id}`) : undefined);
}

/** An order or a whole purchase as a row, which opens its page. */
export const OrderCard = (props: OrderCardProps) => (
  <Press onPress={props.onPress} style={[styles.card, props.style]}>
    <View style={styles.content}>
      <ZofMediumText fontSize={19} style={styles.title}>
        {`${'purchase_orders' in props.item ? 'Orden' : 'Pedido'} ${props.item.id}`}
      </ZofMediumText>
      <ZofText fontSize={16}>
        {`$${formatCurrency(priceOf(props))}`}
        <ZofLightText fontSize={17}> · </ZofLightText>
        <ZofLightText fontSize={13}>{detailsOf(props)}</ZofLightText>
      </ZofText>
      {props.children}
    </View>
    <Picture name="chevron-right" size={22} tint={ThemeColors.fontColorGray} />
  </Press>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingVertical: 16,
    paddingLeft: 20,
    paddingRight: 12,
    borderRadius: 4,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  content: { flex: 1, rowGap: 6 },
  title: { color: ThemeColors.zofRed },
});
