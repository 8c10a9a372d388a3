import { useRef, useState } from 'react';
import { View, type ListRenderItem } from 'react-native';
import { List, type ListRef } from '../list/List';
import { PageDots } from './PageDots';
import { SlideArrows } from './SlideArrows';

interface SlidesProps<Item> {
  items: readonly Item[];
  /** Of each slide, and of what is seen of them. */
  width: number;
  renderItem: ListRenderItem<Item>;
}

/** One page at a time, turned by hand or by the arrows. */
export function Slides<Item>({ items, width, renderItem }: SlidesProps<Item>) {
  const list = useRef<ListRef<Item>>(null);
  const [place, setPlace] = useState(0);
  return (
    <View style={{ width }}>
      <List
        ref={list}
        horizontal
        pagingEnabled
        data={items}
        rowSize={width}
        renderItem={renderItem}
        initialNumToRender={1}
        // The neighbours are ready.
        windowSize={3}
        onScroll={({ nativeEvent }) => setPlace(Math.max(0, Math.round(nativeEvent.contentOffset.x / width)))}
      />
      <SlideArrows
        place={place}
        count={items.length}
        onMove={(to) => list.current?.scrollToOffset({ offset: to * width, animated: true })}
      />
      {items.length > 1 && <PageDots total={items.length} active={place} />}
    </View>
  );
}
