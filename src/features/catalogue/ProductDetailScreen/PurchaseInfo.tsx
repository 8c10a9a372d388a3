/*
 * Builds the rows of a product that tell about shipping, pickup, payment and protection. The
 * shipping row is worked out from the product's estimate and post code, the pickup row appears for
 * certain roles of the seller, and the others show fixed texts. Rows that get an `onPress` lead to
 * another screen.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { hasRole } from '~/base/roles';
import { aboutWaysToPay } from '~/base/waysToPay';
import { navigate } from '~/navigation/navigation';
import type { SelectedProduct } from '~/state/product/state';
import { Divider } from '~/ui/layout/Divider';
import { ThemeColors } from '~/ui/theme';
import { ProductInfoRow } from './ProductInfoRow';

function ShippingRow({ product: { id, shippingCost, postCode } }: { product: SelectedProduct }) {
  // Without an estimate the cost counts as 0. As 0 is falsy, the row then shows the general text
  // instead of "$0", and so it does for an estimate of 0. A value of 850 gives "$850 Costo de
  // envío", while 850.5 goes through `formatCurrency`.
  const { value = 0 } = shippingCost ?? {};
  // Whole amounts are written as the server sends them, without a dot.
  const cost = Number.isInteger(value) ? value : formatCurrency(value);
  // The second line needs both the post code and the estimate. With a post code alone it still
  // asks to calculate the cost, though "Cambiar" is shown already.
  return (
    <ProductInfoRow
      icon="truck"
      primary={cost ? `$${cost} Costo de envío` : 'Envíos a todo el país'}
      secondary={
        postCode && shippingCost
          ? `CP: ${postCode} - Sucursal ${shippingCost.carrier.name}`
          : 'Calculá costo de envío'
      }
      invites={!postCode}
      tertiary={postCode && 'Cambiar'}
      onPress={() => navigate('ShippingCost', { productId: id })}
    />
  );
}

/** Rows about the shipping, the ways to pay, and the protection of the buyer. */
export const PurchaseInfo = ({ product }: { product: SelectedProduct }) => (
  <View style={styles.rows}>
    <Divider color={ThemeColors.zofRed} />
    <ShippingRow product={product} />
    {hasRole(product.user, 'ROLE_VIP', 'ROLE_CELEBRITY') && (
      <ProductInfoRow icon="pin" primary="Opción retiro sin cargo" secondary="CABA" />
    )}
    <Divider />
    <ProductInfoRow
      icon="credit-card"
      primary={aboutWaysToPay.cards}
      secondary={`${aboutWaysToPay.withoutInterest}!`}
      onPress={() => navigate('ProductPaymentMethods')}
    />
    <ProductInfoRow icon="bank" primary={aboutWaysToPay.others} />
    <Divider />
    <ProductInfoRow
      icon="repeat"
      primary="Tus compras tienen cambio"
      onPress={() => navigate('ProtectedPurchase')}
    />
    <ProductInfoRow
      icon="shield"
      primary="Compra protegida"
      secondary="Recibí el producto o te devolvemos el $"
    />
  </View>
);

const styles = StyleSheet.create({ rows: { backgroundColor: ThemeColors.white } });
