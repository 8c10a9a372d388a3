import { useRef, useState } from 'react';
import {
  useWindowDimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

/** How far below the window a part may begin to count as near. */
const AHEAD = 50;

/**
 * Which parts of a scrolled page have come near the window; once near they stay so. Only a scroll tells: what is in
 * sight as the page opens is near with the first one.
 */
export function useNear<Part extends string>(parts: readonly Part[]) {
  const { height } = useWindowDimensions();
  const tops = useRef<Partial<Record<Part, number>>>({});
  const [near, setNear] = useState<readonly Part[]>([]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const reach = nativeEvent.contentOffset.y + height + AHEAD;
    const reached = parts.filter((part) => (tops.current[part] ?? 0) < reach);
    if (reached.every((part) => near.includes(part))) return;
    // Several scrolls may come before the next drawing.
    setNear((now) => parts.filter((part) => now.includes(part) || reached.includes(part)));
  };
  /** For the `onLayout` of a part that lies directly in the scrolled page. */
  const place = (part: Part) => (event: LayoutChangeEvent) => {
    tops.current[part] = event.nativeEvent.layout.y;
  };
  return { isNear: (part: Part) => near.includes(part), place, onScroll };
}
