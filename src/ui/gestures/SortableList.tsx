import { useEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  measure,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStillPage } from '~/platform/stillPage';
import { softShadow } from '../layout/shadow';
import { ThemeColors } from '../theme';

interface SortableListProps<Item> {
  items: readonly Item[];
  idOf: (item: Item) => string;
  rowHeight: number;
  renderItem: (item: Item, place: number) => ReactElement;
  /** Called with all ids in their new order when the user drops a row. */
  onSort: (ids: readonly string[]) => void;
}

/** The list scrolls while the finger that holds a row is so near its upper or lower edge. */
const EDGE = 100;
/** How far the list then scrolls in a millisecond. */
const SPEED = 0.6;

function moved(ids: readonly string[], id: string, place: number): readonly string[] {
  'worklet';
  const others = ids.filter((one) => one !== id);
  return [...others.slice(0, place), id, ...others.slice(place)];
}

/**
 * A list that the user can sort: a long press picks up a row, which then
 * follows the finger. All rows have one height.
 */
export function SortableList<Item>({ items, idOf, rowHeight, renderItem, onSort }: SortableListProps<Item>) {
  const ids = items.map(idOf);
  const order = useSharedValue<readonly string[]>(ids);
  const asText = ids.join('\n');
  useEffect(() => order.set(asText.split('\n')), [order, asText]);

  const list = useAnimatedRef<Animated.ScrollView>();
  const scrolled = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));
  const held = useSharedValue<string | null>(null);
  useStillPage(() => held.get() !== null);
  /** The upper edge of the held row and the scroll position, both at the moment when the row was picked up. */
  const start = useSharedValue({ top: 0, scrolled: 0 });
  /** How far the finger has moved since then. */
  const distance = useSharedValue(0);
  /** Where the finger is on the screen. */
  const finger = useSharedValue(0);
  /** The present upper edge of the held row. */
  const top = useSharedValue(0);

  const carry = () => {
    'worklet';
    const id = held.get();
    if (id === null) return;
    const last = order.get().length - 1;
    const to = start.get().top + distance.get() + scrolled.get() - start.get().scrolled;
    top.set(clamp(to, 0, last * rowHeight));
    const place = Math.round(top.get() / rowHeight);
    if (order.get()[place] !== id) order.set(moved(order.get(), id, place));
  };
  const rolling = useFrameCallback(({ timeSincePreviousFrame }) => {
    const view = measure(list);
    if (!view) return;
    const y = finger.get() - view.pageY;
    const way = y < EDGE ? -1 : y > view.height - EDGE ? 1 : 0;
    if (way)
      scrollTo(list, 0, Math.max(0, scrolled.get() + way * SPEED * (timeSincePreviousFrame ?? 16)), false);
    carry();
  }, false);
  const roll = (isCarrying: boolean) => rolling.setActive(isCarrying);

  const gestureOf = (id: string) =>
    Gesture.Pan()
      .activateAfterLongPress(300)
      .onStart(({ absoluteY }) => {
        top.set(order.get().indexOf(id) * rowHeight);
        start.set({ top: top.get(), scrolled: scrolled.get() });
        distance.set(0);
        finger.set(absoluteY);
        held.set(id);
        scheduleOnRN(roll, true);
      })
      .onUpdate(({ translationY, absoluteY }) => {
        distance.set(translationY);
        finger.set(absoluteY);
        carry();
      })
      .onFinalize(() => {
        if (held.get() !== id) return;
        held.set(null);
        scheduleOnRN(roll, false);
        scheduleOnRN(onSort, order.get());
      });

  return (
    <GestureHandlerRootView style={styles.area}>
      <Animated.ScrollView
        ref={list}
        onScroll={followScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <View style={{ height: items.length * rowHeight }}>
          {items.map((item, place) => (
            <Row key={ids[place]} id={ids[place]!} {...{ order, held, top, rowHeight }}>
              <GestureDetector gesture={gestureOf(ids[place]!)} touchAction="pan-y">
                <View collapsable={false}>{renderItem(item, place)}</View>
              </GestureDetector>
            </Row>
          ))}
        </View>
      </Animated.ScrollView>
    </GestureHandlerRootView>
  );
}

interface RowProps {
  id: string;
  order: SharedValue<readonly string[]>;
  held: SharedValue<string | null>;
  top: SharedValue<number>;
  rowHeight: number;
  children: ReactNode;
}

function Row({ id, order, held, top, rowHeight, children }: RowProps) {
  const place = useAnimatedStyle(() => {
    const isHeld = held.get() === id;
    const y = isHeld ? top.get() : withTiming(order.get().indexOf(id) * rowHeight, { duration: 200 });
    return { zIndex: isHeld ? 1 : 0, transform: [{ translateY: y }] };
  });
  const lifted = useAnimatedStyle(() => ({ opacity: held.get() === id ? 1 : 0 }));
  return (
    <Animated.View style={[styles.row, { height: rowHeight }, place]}>
      <Animated.View style={[styles.card, lifted]} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  row: { position: 'absolute', right: 0, left: 0 },
  card: {
    ...StyleSheet.absoluteFill,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});
