import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '../../../../base/records/product';
import { isSellerSanctioned } from '../../../../base/sanctions';
import { MakeOfferButton } from '../offer/MakeOfferButton';
import { ProductCommentButton } from './ProductCommentButton';

/** Nobody offers below a price that was lowered for an offer, or to a showroom. */
const takesOffers = ({ final_price, selling_price, user }: ProductRecord) =>
  final_price === selling_price && !user.roles.includes('ROLE_SHOWROOM');

/** For those who want to talk before they buy. */
export function ProductOfferCommentRow({ product }: { product: ProductRecord }) {
  if (isSellerSanctioned(product)) return null;
  return (
    <View style={styles.row}>
      {takesOffers(product) && (
        <View style={styles.half}>
          <MakeOfferButton product={product} />
        </View>
      )}
      <View style={styles.half}>
        <ProductCommentButton product={product} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
  half: { width: '48%' },
});
