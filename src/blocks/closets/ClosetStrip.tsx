/*
 * Draws the products of a closet as photos, three to the width of the card. The window's width
 * gives the width of one photo, which in turn gives its height, the carousel's step and the height
 * of the notice for an empty closet. A compact strip is a plain row of at most three photos, while
 * the full one is a carousel. Pressing a photo opens its product.
 */
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View, type ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { Carousel } from '~/ui/carousels/Carousel';
import { openProduct } from '~/navigation/openPage';
import { Press } from '~/ui/press';
import { ProductImage } from '../products/ProductImage';
import { ComingSoonNotice } from './ComingSoonNotice';

type Product = ClosetRecord['products'][number];

/** The photo of a product. `width` includes the margins. */
const Thumbnail = ({ product, width, label }: { product: Product; width: number; label: string }) => (
  <Press label={label} onPress={() => openProduct(product.id)}>
    <ProductImage
      source={product.main_image?.product_small}
      style={{ width: width - 10, height: 1.25 * width, margin: 5, borderRadius: 4 }}
    />
  </Press>
);

/** All products, in a carousel. */
function Thumbnails({ products, width, spoken }: { products: Product[]; width: number; spoken: string }) {
  // The spoken number starts at 1, so index 0 is read as "producto 1".
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Product>) => (
      <Thumbnail product={item} width={width} label={`${spoken}, producto ${index + 1}`} />
    ),
    [width, spoken],
  );
  return (
    <Carousel
      items={products}
      step={width}
      inSight={3}
      initialNumToRender={4}
      renderItem={renderItem}
      style={styles.carousel}
    />
  );
}

interface ClosetStripProps {
  closet: Pick<ClosetRecord, 'username' | 'products'>;
  /** Shows three small photos instead of all products. */
  compact?: boolean;
}

/** The row of products on a closet's card. */
export function ClosetStrip({ closet: { username, products }, compact }: ClosetStripProps) {
  const window = useWindowDimensions().width;
  // With a window of 400, a compact photo gets (340 - 40) / 3 = 100, and a full one (400 - 10) / 3
  // = 130. The 0.85 is the same share of the window that `ClosetCarouselSection` gives a card and
  // its margin, so change both together.
  const width = compact ? (0.85 * window - 40) / 3 : (window - 10) / 3;
  // Takes the same height as a row of photos: for a width of 130 that is 162.5 plus the margins of
  // 5 above and below, 172.5.
  if (!products.length) {
    return (
      <View style={[styles.empty, { height: 1.25 * width + 10 }]}>
        <ComingSoonNotice />
      </View>
    );
  }
  if (!compact) return <Thumbnails products={products} width={width} spoken={username} />;
  return (
    <View style={styles.row}>
      {products.slice(0, 3).map((product, i) => (
        <Thumbnail
          key={product.id}
          product={product}
          width={width}
          label={`${username}, producto ${i + 1}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves exactly the width of three photos.
  carousel: { marginHorizontal: 5 },
  empty: { justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
