import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, type ViewStyle } from 'react-native';

/** For `useNativeDriver`: phones draw an animation by themselves, however busy the program is. */
export const drawnBySystem = Platform.OS !== 'web';

/** For what a finger drags: a browser would take that for a scroll, and a mouse would mark its texts. */
export const dragged = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

/** Whether the user asked for less movement on the screen. */
export function useReducedMotion(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then((on) => on && setReduced(true));
  }, []);
  return reduced;
}
