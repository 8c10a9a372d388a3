/*
 * Shows one product of an order as a row that opens the product, with its price, the state of its
 * exchange and, below, its republishing. The row itself holds no state: what appears follows from
 * the item, the order and the side that is looking. Starting to republish is left to the parent,
 * which takes onRepublish away while that is going on.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { isCompleted, isExchange } from '~/base/orders/exchange';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import { ProductImage } from '~/blocks/products/ProductImage';
import { openProduct } from '~/navigation/openPage';
import { Loader } from '~/ui/layout/Loader';
import { Picture } from '~/ui/Picture';
import { ButtonPress, Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface OrderProductProps {
  item: OrderItem;
  order: OrderRecord;
  isSeller: boolean;
  /** Undefined while the product is being republished. */
  onRepublish?: () => void;
}

const money = (amount: number) => `$${formatCurrency(amount)}`;

/**
 * Republish stands outside the pressable part, so that pressing its button doesn't open the
 * product as well.
 */
export const OrderProduct = ({ item, order, isSeller, onRepublish }: OrderProductProps) => (
  <View style={styles.row}>
    <Press label={item.product.title} onPress={() => openProduct(item.product.id)} style={styles.product}>
      <ProductImage source={item.product.main_image?.product_small} style={styles.photo} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={15}>{item.product.title}</ZofMediumText>
        <ProductLine item={item} order={order} isSeller={isSeller} />
        {!item.picking && <ZofText style={styles.red}>Producto eliminado del pedido</ZofText>}
        <ChangeMark item={item} order={order} />
      </View>
    </Press>
    <Republish item={item} order={order} isSeller={isSeller} onRepublish={onRepublish} />
  </View>
);

/** The price and size of the product, and for the seller also her own number for it (SKU). */
function ProductLine({ item, order, isSeller }: Omit<OrderProductProps, 'onRepublish'>) {
  const { size, sku } = item.product;
  // With an original price of 1000 and a discount of 200, 1000 is crossed out and 800 follows. If
  // the first promotion is free shipping, only 1000 is shown, because the discount isn't taken off
  // the product. Later promotions aren't looked at.
  const isReduced = item.discounted_from_promotion > 0 && order.promotions?.[0]?.type !== 'FREE_SHIPPING';
  return (
    <ZofText fontSize={14}>
      {isReduced && <ZofText style={styles.before}>{money(item.original_price)}</ZofText>}
      {isReduced && ' '}
      {money(item.original_price - (isReduced ? item.discounted_from_promotion : 0))}
      {size && ` · Talle: ${size.name}`}
      {isSeller && sku ? ` · Sku: ${sku}` : null}
    </ZofText>
  );
}

/** The state of the product's exchange. */
function ChangeMark({ item, order }: Pick<OrderProductProps, 'item' | 'order'>) {
  // A request on the item isn't enough: the order must also be in an exchange or completed.
  if (!item.change_requested || !(isExchange(order) || isCompleted(order))) return null;
  // Both true and false count as verified. Only null or undefined means that the request is still
  // open.
  const isVerified = item.change_has_punishment != null;
  const look = isVerified ? styles.red : styles.orange;
  return (
    <>
      <ZofMediumText style={look}>{isVerified ? 'CAMBIO VERIFICADO' : 'CAMBIO SOLICITADO'}</ZofMediumText>
      {item.change_comments ? <ZofText style={look}>{`"${item.change_comments}"`}</ZofText> : null}
    </>
  );
}

/**
 * The buyer's button to sell the product in her own closet. It is missing if the product was never delivered, or
 * if she is returning it, unless the time for that has run out.
 */
function Republish({ item, order, isSeller, onRepublish }: OrderProductProps) {
  // An order without a change status gives three undefined values, so nothing counts as lapsed.
  const { requested, verified, punishment } = order.change_status ?? {};
  // Requested, but neither verified nor punished. Such a request no longer blocks the button
  // below.
  const isLapsed = requested && !verified && !punishment;
  // This comes before the REPUBLICADO mark too, so a removed product or one with a blocking
  // request shows neither.
  if (!item.picking || (item.change_requested && !isLapsed)) return null;
  const isOver = isCompleted(order);
  // A seller, or a buyer whose product is already republished, goes on to the mark further down.
  if (!isSeller && isOver && !item.republished_as) {
    if (!onRepublish) return <Loader size="small" />;
    return (
      <ButtonPress onPress={onRepublish} style={styles.republish}>
        <Picture name="plus-circle" size={20} tint={ThemeColors.zofRed} />
        <ZofMediumText style={styles.red}>Publicar en mi vestidor</ZofMediumText>
      </ButtonPress>
    );
  }
  // The mark is for both sides. It can appear from STATUS_RECEIVED on, whereas the button waits
  // until the order is completed.
  if (!item.republished_as || !(isOver || order.status === 'STATUS_RECEIVED')) return null;
  return <ZofMediumText style={styles.republished}>REPUBLICADO</ZofMediumText>;
}

const text = { fontSize: 13 };
/**
 * The left margin of 86 is the photo's width of 72 plus the gap of 14, which puts the button and
 * the mark in line with the texts.
 */
const styles = StyleSheet.create({
  row: { rowGap: 2 },
  product: { flexDirection: 'row', columnGap: 14 },
  photo: { width: 72, height: 72, borderRadius: 4 },
  texts: { flex: 1, rowGap: 4 },
  before: { ...text, color: ThemeColors.liveRed, textDecorationLine: 'line-through' },
  red: { ...text, color: ThemeColors.zofRed },
  orange: { ...text, color: ThemeColors.darkyellow },
  republish: { minHeight: 44, marginLeft: 86, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  republished: { ...text, marginLeft: 86 },
});
