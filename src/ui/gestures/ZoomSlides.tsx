import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Zoomable } from './Zoomable';

interface ZoomSlidesProps<Item> {
  items: readonly Item[];
  /** The index of the visible slide. */
  place: number;
  onMove: (place: number) => void;
  renderItem: (item: Item) => ReactElement;
}

const glide = { duration: 250, easing: Easing.out(Easing.cubic) };
/**
 * If the finger is still moving when it leaves the screen, the slides move on as far as the finger
 * would have moved in this time, in seconds.
 */
const MOMENTUM = 0.2;

/**
 * Slides as wide as the window, in which the user can zoom. Not a `List`, because its scrolling would interfere
 * with the gestures for zooming. The `GestureHandlerRootView` is needed because this is shown in a modal, and
 * gestures don't work in a modal without one.
 */
export function ZoomSlides<Item>({ items, place, onMove, renderItem }: ZoomSlidesProps<Item>) {
  const { width } = useWindowDimensions();
  const [isZoomed, setIsZoomed] = useState(false);
  const [before, setBefore] = useState(place);
  if (place !== before) {
    setBefore(place);
    setIsZoomed(false);
  }
  const last = items.length - 1;
  /** The index of the slide at the left edge of the window. Between two slides it is a fraction. */
  const edge = useSharedValue(place);
  const start = useSharedValue(place);
  useEffect(() => edge.set(withTiming(place, glide)), [edge, place]);

  const move = (to: number) => {
    // At the first and the last slide a swipe outwards does nothing: the slide stays zoomed in.
    if (to >= 0 && to <= last) onMove(to);
  };
  const swipe = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .onStart(() => start.set(edge.get()))
    .onUpdate(({ translationX }) => edge.set(clamp(start.get() - translationX / width, 0, last)))
    .onEnd(({ velocityX }) => {
      const aim = Math.round(edge.get() - (MOMENTUM * velocityX) / width);
      const to = clamp(aim, Math.max(0, place - 1), Math.min(last, place + 1));
      edge.set(withTiming(to, glide));
      scheduleOnRN(onMove, to);
    });
  const row = useAnimatedStyle(() => ({ transform: [{ translateX: -edge.get() * width }] }));

  return (
    <GestureHandlerRootView style={styles.area}>
      <GestureDetector gesture={swipe}>
        <View collapsable={false} style={styles.area}>
          <Animated.View style={[styles.row, row]}>
            {items.map((item, i) => (
              <View key={i} style={{ width }}>
                {Math.abs(i - place) <= 1 && (
                  <Zoomable
                    isInSight={i === place}
                    isZoomed={isZoomed}
                    onZoom={setIsZoomed}
                    onLeave={(by) => move(place + by)}
                  >
                    {renderItem(item)}
                  </Zoomable>
                )}
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
});
