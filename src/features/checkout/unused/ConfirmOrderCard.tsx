/*
 * Draws one order of a purchase as a card: the seller on top, then a row for each product, then
 * the shipping with its price and place. `ConfirmOrderCard` splits the order among `Item` and
 * `Shipping`, which calculate the prices after discounts from the order's own fields. The link
 * under the shipping starts the checkout again, for which the id of the group is passed down.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { OrderItem, OrderRecord } from '~/base/records/order';
import type { HomeAddress, OrderShippingRecord } from '~/base/records/shipping';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { useAppDispatch } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { pictures } from '~/ui/pictures';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';
import { startAgain } from '../paying/startAgain';

/** One order of the purchase: the seller, her products and where they are sent. */
export function ConfirmOrderCard({ order, groupId }: { order: OrderRecord; groupId: number }) {
  // Only the first seller and the first shipping are shown. Without a seller the name stays blank,
  // and without a shipping that whole part is left out, including the link to change it.
  const [seller] = order.sellers;
  const [shipping] = order.shippings;
  return (
    <ContentCard style={styles.card}>
      <View style={styles.row}>
        <UserPhoto media={seller?.media} size={50} />
        <ClosetTypeBadge closetType={seller?.type} />
        <ZofBoldText numberOfLines={1} style={styles.name}>
          {seller?.username.toUpperCase()}
        </ZofBoldText>
      </View>
      {order.products.map((item) => (
        <Item key={item.id} {...item} />
      ))}
      {shipping && <Shipping shipping={shipping} order={order} groupId={groupId} />}
    </ContentCard>
  );
}

/**
 * The discount is an amount of money and not a percentage. With a price of 1000 and a discount of
 * 200, the row shows 1000 struck through and 800 below it. With a discount of 0 it shows only the
 * price.
 */
const Item = ({ product, original_price: price, discounted_from_promotion: discount }: OrderItem) => (
  <View style={styles.row}>
    <RemotePicture
      source={product.main_image?.product_small ?? pictures.placeholder}
      style={styles.picture}
    />
    <ZofText fontSize={14} style={styles.text}>
      {product.title}
    </ZofText>
    <View style={styles.price}>
      {discount > 0 && (
        <ZofText fontSize={12} style={styles.before}>
          ${formatCurrency(price)}
        </ZofText>
      )}
      <ZofMediumText fontSize={14}>${formatCurrency(price - discount)}</ZofMediumText>
    </View>
  </View>
);

/**
 * The carrier is checked before the destination, so a shipping by `OFFICE` is called a collection
 * at the office even if it has a store. For other carriers the store decides between branch and
 * home.
 */
function titleOf({ carrier, destination_shipping_address: to }: OrderShippingRecord): string {
  if (carrier.name === 'OFFICE') return 'Retiro en oficina';
  return to.store ? 'Envio a sucursal' : 'Envio a domicilio';
}

interface ShippingProps {
  shipping: OrderShippingRecord;
  order: OrderRecord;
  groupId: number;
}

function Shipping({ shipping, order, groupId }: ShippingProps) {
  // The link dispatches `startAgain` with the group, so it concerns the whole purchase and not
  // just this order.
  const dispatch = useAppDispatch();
  // The address of a store goes before a home address. If there is neither, the line with the
  // place is left out, but the title and the price remain.
  const { carrier, destination_shipping_address: to } = shipping;
  // Branches have no postal code.
  const place: (Omit<HomeAddress, 'postal_code'> & { postal_code?: string }) | null | undefined =
    to.store?.address ?? to.address;
  // Both amounts belong to the order, not to the shipping. A price of 900 with 900 free gives 0,
  // which is shown as a price too. A missing price counts as 0.
  const { total_shippings_original_price: price = 0, total_free_shippings_promotions_price: free } = order;
  return (
    <View>
      <View style={styles.row}>
        <ZofMediumText fontSize={14} style={styles.text}>
          {titleOf(shipping)}
        </ZofMediumText>
        <ZofMediumText fontSize={14}>${formatCurrency(price - free)}</ZofMediumText>
      </View>
      {place && (
        <ZofText fontSize={11} style={styles.place}>
          {carrier.name !== 'OFFICE' && `${carrier.name}: `}
          {place.street} {place.number}, {place.region.state.name}, {place.region.name}
          {!!place.postal_code && ` - ${place.postal_code}`}
        </ZofText>
      )}
      <UnderlinedLinkButton text="Cambiar medio de envio" onPress={() => dispatch(startAgain({ groupId }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 12, borderRadius: 20 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  name: { flex: 1, color: ThemeColors.zofRed },
  picture: { width: 50, height: 50, borderRadius: 6 },
  text: { flex: 1 },
  price: { alignItems: 'flex-end' },
  before: { color: ThemeColors.liveRed, textDecorationLine: 'line-through' },
  place: { textTransform: 'uppercase' },
});
