import { StyleSheet, View } from 'react-native';
import { lastSeen } from '~/base/dates';
import type { MessageThreadRecord } from '~/base/records/comment';
import { ProductImage } from '~/blocks/products/ProductImage';
import { openNew } from '~/navigation/navigation';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText } from '~/ui/text';
import { getProductStatus } from './labels';

interface ThreadProductProps {
  thread: MessageThreadRecord;
  image?: string;
  /** A buyer sees when the seller last used the app, and a seller sees it of the buyer. */
  isBuyer: boolean;
}

/** The product that the thread is about. Pressing it opens the page of the product. */
export function ThreadProduct({ thread: { product, author }, image, isBuyer }: ThreadProductProps) {
  const seen = lastSeen(isBuyer ? product.user?.last_activity : author.last_activity);
  return (
    <Press onPress={() => openNew('ProductDetailScreen', { productId: product.id })} style={styles.row}>
      <ProductImage source={image ?? product.main_image?.product_small} style={styles.photo} />
      <View style={styles.words}>
        <ZofMediumText fontSize={18} numberOfLines={2}>
          {product.title}
        </ZofMediumText>
        <ZofLightText fontSize={14}>{getProductStatus(product.status).toUpperCase()}</ZofLightText>
        {!!seen && (
          <ZofLightText fontSize={12} style={styles.seen}>
            Última conexión: {seen}
          </ZofLightText>
        )}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingVertical: 14,
    paddingHorizontal: 20,
  },
  photo: { width: 97, height: 97, borderRadius: 48.5 },
  words: { flex: 1 },
  seen: { marginTop: 14 },
});
