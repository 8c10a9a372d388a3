import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, type ViewStyle } from 'react-native';

/** For `useNativeDriver`: on a phone the system runs the animation, which stays smooth while JavaScript is busy. */
export const drawnBySystem = Platform.OS !== 'web';

/** Style for a view that the user drags. Otherwise a browser scrolls the page, and a mouse selects the texts. */
export const dragged = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

/** Whether the user asked for less movement on the screen. */
export function useReducedMotion(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then((on) => on && setReduced(true));
  }, []);
  return reduced;
}
