import { useRef, useState, type ReactElement } from 'react';
import { View, type FlatList, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { CarouselLeftArrow, CarouselRightArrow } from '../buttons/CarouselArrows';
import { List } from '../list/List';

interface CarouselProps<Item> extends Pick<FlatListProps<Item>, 'renderItem' | 'initialNumToRender'> {
  items: readonly Item[];
  /** The distance from the start of one item to the start of the next. */
  step: number;
  /** How many items fit side by side. The right arrow is hidden once the last item is visible. */
  inSight?: number;
  /** Rendered after the last item. */
  end?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Items side by side. The user swipes, or presses the arrows over the edges to move by one item. */
export function Carousel<Item>({
  items,
  step,
  inSight = 1,
  end,
  style,
  contentStyle,
  ...rest
}: CarouselProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  /** The index of the item at the left edge. */
  const [place, setPlace] = useState(0);
  const move = (by: number) => list.current?.scrollToOffset({ offset: (place + by) * step, animated: true });
  return (
    <View style={style}>
      {place > 0 && <CarouselLeftArrow onPress={() => move(-1)} />}
      <List
        ref={list}
        horizontal
        data={items}
        rowSize={step}
        // Also renders the items one screen before and one screen after the visible ones.
        windowSize={3}
        snapToInterval={step}
        decelerationRate="fast"
        onScroll={({ nativeEvent }) => setPlace(Math.max(0, Math.round(nativeEvent.contentOffset.x / step)))}
        ListEmptyComponent={View}
        ListFooterComponent={end}
        contentContainerStyle={contentStyle}
        {...rest}
      />
      {place < items.length - inSight && <CarouselRightArrow onPress={() => move(1)} />}
    </View>
  );
}
