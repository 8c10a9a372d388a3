/*
 * Shows a round button over a scrolling element and calls `onRefresh` when it is pressed or a long
 * enough pull ends. While the user pulls, `watchPull` reports the distance, which fades and scales
 * the button in; the distance at the end decides between refreshing and hiding. During the refresh
 * the parent's `refreshing` keeps the button visible.
 */
import Feather from '@react-native-vector-icons/feather/glyphmaps/Feather.json';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { isByKeyboard } from './focus.web';
import { fullPull, watchPull } from './pull.web';

interface RefreshButtonProps {
  /** The scrolling element. */
  area: () => HTMLElement | undefined;
  refreshing: boolean;
  onRefresh: () => unknown;
  color: string;
}

/**
 * Appears when the user pulls the list down, turns the mouse wheel up at the top of the list, or focuses the
 * button with the keyboard.
 */
export function RefreshButton({ area, refreshing, onRefresh, color }: RefreshButtonProps) {
  const [pulled, setPulled] = useState(0);
  const [focused, setFocused] = useState(false);
  // Resets the pull first, so that afterwards only `refreshing` or the focus keeps the button
  // visible. A press during a refresh doesn't start a second one.
  const refresh = () => {
    setPulled(0);
    if (!refreshing) void onRefresh();
  };
  const released = useEffectEvent((distance: number) => (distance < fullPull ? setPulled(0) : refresh()));
  const scroller = useEffectEvent(area);
  // Subscribes once, after mounting. The effect events still see the current `refreshing` and
  // `onRefresh`. Without an element nothing is watched.
  useEffect(() => {
    const element = scroller();
    return element && watchPull(element, setPulled, (distance) => released(distance));
  }, []);

  // Half of `fullPull` gives 0.5, so half the size and opacity. Below 1 the button takes no
  // presses.
  const out = refreshing || focused ? 1 : pulled / fullPull;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Actualizar"
      aria-busy={refreshing}
      onPress={refresh}
      onFocus={(focus) => setFocused(isByKeyboard(focus))}
      onBlur={() => setFocused(false)}
      pointerEvents={out === 1 ? 'auto' : 'none'}
      style={[styles.button, { opacity: out, transform: [{ scale: out }] }]}
    >
      {refreshing ? (
        <ActivityIndicator color={color} />
      ) : (
        <Text aria-hidden style={[styles.icon, { color }]}>
          {String.fromCodePoint(Feather['refresh-cw'])}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: { fontFamily: 'Feather', fontSize: 18 },
  button: {
    position: 'absolute',
    top: 12,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 5px rgba(0,0,0,0.3)',
  },
});
