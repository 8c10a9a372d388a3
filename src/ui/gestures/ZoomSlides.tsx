import { useRef, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { SlideArrows } from '../carousels/SlideArrows';

interface ZoomSlidesProps<Item> {
  items: Item[];
  /** The slide in sight, counted from 0. */
  place: number;
  onMove: (place: number) => void;
  renderItem: (item: Item) => ReactElement;
}

/** Slides that two fingers or a double tap enlarge. The root view is needed here, as a modal lies outside the app's. */
export function ZoomSlides<Item>({ items, place, onMove, renderItem }: ZoomSlidesProps<Item>) {
  const gallery = useRef<GalleryRefType>(null);
  return (
    <GestureHandlerRootView style={styles.area}>
      <Gallery
        ref={gallery}
        data={items}
        initialIndex={place}
        onIndexChange={onMove}
        renderItem={renderItem}
        maxScale={3}
        windowSize={3}
        tapOnEdgeToItem={false}
      />
      <SlideArrows place={place} count={items.length} onMove={(to) => gallery.current?.setIndex(to)} />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
