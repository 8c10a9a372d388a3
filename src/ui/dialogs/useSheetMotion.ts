import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native';
import { drawnBySystem, useReducedMotion } from '~/platform/motion';
import { windowSize } from '../theme';

/**
 * More than the height of the system's bar at the lower edge. An open sheet ends above that bar, so to disappear it
 * has to move further down than its own height.
 */
export const SHEET_BAR_HEIGHT = 60;

const easing = Easing.out(Easing.cubic);
const slide = (risen: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(risen, { toValue, duration, easing, useNativeDriver: drawnBySystem });

/**
 * The movement of a sheet: it slides in when its modal is open, follows the finger that drags it, and
 * slides out when `visible` becomes false.
 */
export function useSheetMotion(visible: boolean, onClose: () => void) {
  /** How far the sheet has to move down until it is out of the window. */
  const [wayOut, setWayOut] = useState(windowSize.windowHeight);
  /** 0 while the sheet is below the window, 1 when it is in its place. */
  const [risen] = useState(() => new Animated.Value(0));
  /** Whether the modal is open. It stays open until the sheet has slid out. */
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
    // The sheet slides back first. If `onClose` then makes `visible` false, it slides out.
    slide(risen, 1, duration).start();
    if (way > wayOut / 3 || (way > 20 && speed > 0.5)) onClose();
  };

  return {
    present: present || visible,
    onShow: () => setPresent(true),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWayOut(nativeEvent.layout.height + SHEET_BAR_HEIGHT),
    dim: { opacity: risen },
    place: {
      transform: [{ translateY: risen.interpolate({ inputRange: [0, 1], outputRange: [wayOut, 0] }) }],
    },
    /** The props for the part by which the user can drag the sheet. */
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
