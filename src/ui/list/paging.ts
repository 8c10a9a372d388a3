import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Paging {
  /** How many rows there are. */
  count: number;
  loading?: boolean;
  horizontal?: boolean | null;
  /** How near the end is near, as a share of the visible length. */
  threshold: number;
  onEndReached?: () => unknown;
}

const below = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent, horizontal: boolean) =>
  horizontal
    ? (contentSize.width - contentOffset.x) / layoutMeasurement.width - 1
    : (contentSize.height - contentOffset.y) / layoutMeasurement.height - 1;

/**
 * Asks for the next page near the end, once for each end, and only after the user has started a scroll since
 * the last page came: a short page, or one that has just arrived, asks for nothing by itself.
 */
export function usePaging({ count, loading = false, horizontal, threshold, onEndReached }: Paging) {
  const state = useRef({ scrolled: false, asked: -1 });
  useEffect(() => {
    state.current.scrolled = false;
  }, [count, loading]);

  const look = ({ nativeEvent }: ScrollEvent) => {
    const { scrolled, asked } = state.current;
    if (below(nativeEvent, horizontal ?? false) > threshold) state.current.asked = -1;
    else if (scrolled && !loading && asked !== count) {
      state.current.asked = count;
      void onEndReached?.();
    }
  };
  const start = (event: ScrollEvent) => {
    state.current.scrolled = true;
    look(event);
  };
  return { look, start };
}
