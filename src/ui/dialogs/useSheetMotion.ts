import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native';
import { drawnBySystem, useReducedMotion } from '~/platform/motion';
import { windowSize } from '../theme';

/** More than the height of the system's bar at the lower edge: the sheet stands above it, and leaves behind it. */
export const BAR = 60;

const easing = Easing.out(Easing.cubic);
const slide = (risen: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(risen, { toValue, duration, easing, useNativeDriver: drawnBySystem });

/** A sheet rises once its window is there, follows the finger that holds it, and falls when it is closed. */
export function useSheetMotion(visible: boolean, onClose: () => void) {
  /** From its place to where nothing of it is in sight. */
  const [wayOut, setWayOut] = useState(windowSize.windowHeight);
  /** From 0, below the window, to 1, in its place. */
  const [risen] = useState(() => new Animated.Value(0));
  /** Its window is there, until the sheet has left it. */
  const [present, setPresent] = useState(false);
  const duration = useReducedMotion() ? 0 : 250;

  useEffect(() => {
    if (!present) return;
    const way = slide(risen, visible ? 1 : 0, duration);
    way.start(({ finished }) => finished && !visible && setPresent(false));
    return () => way.stop();
  }, [risen, present, visible, duration]);

  const touch = useRef({ pageY: 0, timestamp: 0 });
  const pulled = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(0, nativeEvent.pageY - touch.current.pageY);
  const release = (event: GestureResponderEvent) => {
    const way = pulled(event);
    const speed = way / (event.nativeEvent.timestamp - touch.current.timestamp);
    // It comes back where its owner keeps it open.
    slide(risen, 1, duration).start();
    if (way > wayOut / 3 || (way > 20 && speed > 0.5)) onClose();
  };

  return {
    present: present || visible,
    onShow: () => setPresent(true),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWayOut(nativeEvent.layout.height + BAR),
    dim: { opacity: risen },
    place: {
      transform: [{ translateY: risen.interpolate({ inputRange: [0, 1], outputRange: [wayOut, 0] }) }],
    },
    /** For the part by which it can be dragged. */
    handle: visible && {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
        touch.current = nativeEvent;
      },
      onResponderMove: (event: GestureResponderEvent) => risen.setValue(1 - pulled(event) / wayOut),
      onResponderRelease: release,
      onResponderTerminate: () => slide(risen, 1, duration).start(),
    },
  };
}
