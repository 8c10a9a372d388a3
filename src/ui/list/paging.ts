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

/** Between two events of one scroll less time passes, in milliseconds. */
const REST = 300;

const along = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent, horizontal: boolean) =>
  horizontal
    ? { offset: contentOffset.x, length: contentSize.width, visible: layoutMeasurement.width }
    : { offset: contentOffset.y, length: contentSize.height, visible: layoutMeasurement.height };

/**
 * Asks for the next page near the end, once for each end, and only after the user has started a scroll since
 * the last page came. Rows that leave room on the screen can't be scrolled: they ask by themselves.
 */
export function usePaging({ count, loading = false, horizontal, threshold, onEndReached }: Paging) {
  const state = useRef({ scrolled: false, asked: -1, offset: 0, time: 0 });
  const before = useRef({ count, loading });
  const sizes = useRef({ length: 0, visible: 0 });
  useEffect(() => {
    const last = before.current;
    before.current = { count, loading };
    state.current.scrolled = false;
    const beganAnew = count < last.count;
    // The next scroll asks for it again. What can't be scrolled would ask without end.
    const failed = last.loading && !loading && count === last.count;
    if (beganAnew || (failed && sizes.current.length > sizes.current.visible)) state.current.asked = -1;
  }, [count, loading]);

  const look = ({ nativeEvent }: ScrollEvent) => {
    const { offset, length, visible } = along(nativeEvent, horizontal ?? false);
    sizes.current = { length, visible };
    const last = state.current;
    const time = Date.now();
    // No finger starts the scrolls of a screen reader: they go on after a rest.
    const scrolled = last.scrolled || (offset > last.offset && time - last.time > REST);
    const near = (length - offset) / visible - 1 <= threshold;
    const asks = near && scrolled && !loading && last.asked !== count;
    state.current = { scrolled, asked: asks ? count : near ? last.asked : -1, offset, time };
    if (asks) void onEndReached?.();
  };
  const start = (event: ScrollEvent) => {
    state.current.scrolled = true;
    look(event);
  };
  /** The rows, or the list, got another size. */
  const measure = (size: Partial<typeof sizes.current>) => {
    const { length, visible } = Object.assign(sizes.current, size);
    if (!length || length > visible || !count || loading || state.current.asked === count) return;
    state.current.asked = count;
    void onEndReached?.();
  };
  return { look, start, measure };
}
