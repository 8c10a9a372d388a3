import { useRef, useState, type ReactElement } from 'react';
import { View, type FlatList, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { CarouselLeftArrow, CarouselRightArrow } from '../buttons/CarouselArrows';
import { List } from '../list/List';

interface CarouselProps<Item> extends Pick<FlatListProps<Item>, 'renderItem' | 'initialNumToRender'> {
  items: readonly Item[];
  /** From the start of one item to that of the next. */
  step: number;
  /** How many items fill the width: the last of them needs no arrow to be reached. */
  inSight?: number;
  /** Stands after the last item. */
  end?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Items side by side, moved by hand or, one at a time, by the arrows over its edges. */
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
  /** The item at the left edge. */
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
        // A screen's width beyond each edge.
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
