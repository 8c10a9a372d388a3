import { useRef, useState } from 'react';
import {
  useWindowDimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

/** A part counts as near if it begins no further than this below the window. */
const AHEAD = 50;

/**
 * Tells which parts of a page that scrolls have come near the visible area, so that their content can be loaded. They
 * then stay near. Before the user scrolls for the first time, no part is near, not even a visible one.
 */
export function useNear<Part extends string>(parts: readonly Part[]) {
  const { height } = useWindowDimensions();
  const tops = useRef<Partial<Record<Part, number>>>({});
  const [near, setNear] = useState<readonly Part[]>([]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const reach = nativeEvent.contentOffset.y + height + AHEAD;
    const reached = parts.filter((part) => (tops.current[part] ?? 0) < reach);
    if (reached.every((part) => near.includes(part))) return;
    // An updater function, because there may be several scroll events before the next render.
    setNear((now) => parts.filter((part) => now.includes(part) || reached.includes(part)));
  };
  /** Makes the `onLayout` of a part. The part has to be a direct child of the view that scrolls. */
  const place = (part: Part) => (event: LayoutChangeEvent) => {
    tops.current[part] = event.nativeEvent.layout.y;
  };
  return { isNear: (part: Part) => near.includes(part), place, onScroll };
}
