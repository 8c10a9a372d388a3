import { useRef, useState } from 'react';
import { View, type ListRenderItem } from 'react-native';
import { List, type ListRef } from '../list/List';
import { PageDots } from './PageDots';
import { SlideArrows } from './SlideArrows';

interface SlidesProps<Item> {
  items: readonly Item[];
  /** The width of a slide, and so of the whole component. */
  width: number;
  renderItem: ListRenderItem<Item>;
}

/** Shows one slide at a time. The user swipes or presses the arrows. */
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
        // Also renders the slides before and after the visible one.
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
