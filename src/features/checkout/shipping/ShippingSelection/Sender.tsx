/*
 * Shows the header of the seller who sends a shipment, with the number of entries in `products`
 * and the place she sends from. The seller is looked up by id among those of the current purchase.
 */
import { StyleSheet, View } from 'react-native';
import type { Shipment } from '~/base/purchase/sellers';
import { Picture } from '~/ui/Picture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { SellerHeader } from '~/features/checkout/shared/SellerHeader';
import { useChoice } from '~/features/checkout/shared/useChoice';

/** The seller who sends the products, and her town. */
export function Sender({ shipment: { sellerId, products } }: { shipment: Shipment }) {
  // Undefined if the purchase has no seller with this id, and then nothing is rendered.
  const seller = useChoice().allSellers.find(({ id }) => id === sellerId);
  // Each level of the address may be missing. The line with the pin needs both names, so a
  // half-empty "name - " can't appear.
  const region = seller?.selling_address?.region;
  return (
    seller && (
      <SellerHeader seller={seller} products={products.length}>
        {!!region?.name && !!region.state?.name && (
          <View style={styles.place}>
            <Picture name="pin" size={13} tint={ThemeColors.warmGray} />
            <ZofText fontSize={13} style={styles.text}>
              {region.name} - {region.state.name}
            </ZofText>
          </View>
        )}
      </SellerHeader>
    )
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { flexShrink: 1, color: ThemeColors.warmGray },
});
