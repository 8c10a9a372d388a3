/*
 * Lays out the offer and comment buttons side by side and decides which of them appear. A sanction
 * of the seller hides the whole row, while `takesOffers` decides about the offer button alone.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { isSellerSanctioned } from '~/base/sanctions';
import { useAppSelector } from '~/state/hooks';
import { MakeOfferButton } from '../offer/MakeOfferButton';
import { takesOffers } from '../offer/takesOffers';
import { ProductCommentButton } from './ProductCommentButton';

/** The buttons to make an offer and to ask a question. */
export function ProductOfferCommentRow({ product }: { product: ProductRecord }) {
  const viewer = useAppSelector(({ auth }) => auth.user);
  // Has to stay below the hook, because React needs the same hooks in each render.
  if (isSellerSanctioned(product)) return null;
  return (
    <View style={styles.row}>
      {takesOffers(product, viewer) && (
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

/**
 * Two halves of 48% leave a gap of 4%. A lone comment button keeps its width and stays at the
 * start of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
  half: { width: '48%' },
});
