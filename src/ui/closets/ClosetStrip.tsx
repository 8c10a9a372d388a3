/*
 * Shows the products of a closet as a row of photos whose size follows from the window.
 * `ClosetStrip` computes the width of one photo and picks a form: a notice if there are no
 * products, up to three fixed photos if compact, otherwise the scrolling `Carousel`. There each
 * scroll event goes through `look`, which remembers the offset for the next press on an arrow and
 * updates which arrows are shown.
 */
import { useCallback, useRef, useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatList,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { ClosetRecord } from '../../base/records/catalogue';
import { CarouselLeftArrow, CarouselRightArrow } from '../buttons/CarouselArrows';
import { List } from '../list/List';
import { openProduct } from '../openPage';
import { Press } from '../press';
import { ProductImage } from '../products/ProductImage';
import { ComingSoonNotice } from './ComingSoonNotice';

type Product = ClosetRecord['products'][number];

/** A photo with the room around it. */
const Thumbnail = ({ product, width, label }: { product: Product; width: number; label: string }) => (
  <Press label={label} onPress={() => openProduct(product.id)}>
    <ProductImage
      source={product.main_image?.product_small}
      style={{ width: width - 10, height: 1.25 * width, margin: 5, borderRadius: 4 }}
    />
  </Press>
);

/** All products, to be moved by hand or by the arrows. */
function Carousel({ products, width, spoken }: { products: Product[]; width: number; spoken: string }) {
  const list = useRef<FlatList<Product>>(null);
  // A ref and not state, because it changes with each scroll event and is only read when an arrow
  // is pressed.
  const offset = useRef(0);
  const [arrows, setArrows] = useState({ left: false, right: products.length > 2 });
  // Sets the state only if an arrow appears or disappears, so the other scroll events cause no
  // render.
  const look = (at: number) => {
    offset.current = at;
    const left = at > 0;
    const right = products.length > 2 && at < width * (products.length - 1) - 20;
    if (left !== arrows.left || right !== arrows.right) setArrows({ left, right });
  };
  // Starts from the real offset, also in the middle of a photo. At 80 with a width of 130 the left
  // arrow would aim at -50, which becomes 0.
  const move = (by: number) =>
    list.current?.scrollToOffset({ offset: Math.max(0, offset.current + by), animated: true });
  // Width and name are used inside, so both have to be dependencies. Otherwise the photos would
  // keep their old size after the window has changed.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Product>) => (
      <Thumbnail product={item} width={width} label={`${spoken}, producto ${index + 1}`} />
    ),
    [width, spoken],
  );
  return (
    <View style={styles.carousel}>
      {arrows.left && <CarouselLeftArrow onPress={() => move(-width)} />}
      <List
        ref={list}
        horizontal
        data={products}
        rowSize={width}
        initialNumToRender={4}
        snapToInterval={width}
        decelerationRate="fast"
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          look(nativeEvent.contentOffset.x)
        }
        renderItem={renderItem}
      />
      {arrows.right && <CarouselRightArrow onPress={() => move(width)} />}
    </View>
  );
}

interface ClosetStripProps {
  closet: Pick<ClosetRecord, 'username' | 'products'>;
  /** Three small photos instead of all of them. */
  compact?: boolean;
}

/** What a closet sells, along its card. */
export function ClosetStrip({ closet: { username, products }, compact }: ClosetStripProps) {
  const window = useWindowDimensions().width;
  // A window of 400 gives (400 - 10) / 3 = 130, where the 10 are the side margins of the carousel,
  // or (340 - 40) / 3 = 100 if compact. `Thumbnail` takes its own margins off this width.
  const width = compact ? (0.85 * window - 40) / 3 : (window - 10) / 3;
  // The height is that of a photo with its margins above and below, 172.5 for a width of 130, so
  // an empty card is as high as a full one.
  if (!products.length) {
    return (
      <View style={[styles.empty, { height: 1.25 * width + 10 }]}>
        <ComingSoonNotice />
      </View>
    );
  }
  // `Carousel` is a component of its own, so its hooks are not affected by the returns in this
  // function.
  if (!compact) return <Carousel products={products} width={width} spoken={username} />;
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
  // Three photos fill it.
  carousel: { marginHorizontal: 5 },
  empty: { justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
