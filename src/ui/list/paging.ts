import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Paging {
  /** The number of rows. */
  count: number;
  loading?: boolean;
  horizontal?: boolean | null;
  /** How near the end of the list the next page is requested, as a share of the visible length. */
  threshold: number;
  onEndReached?: () => unknown;
}

/** A pause of this length between two scroll events means that a new scroll has begun, in milliseconds. */
const REST = 300;

const along = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent, horizontal: boolean) =>
  horizontal
    ? { offset: contentOffset.x, length: contentSize.width, visible: layoutMeasurement.width }
    : { offset: contentOffset.y, length: contentSize.height, visible: layoutMeasurement.height };

/**
 * Requests the next page near the end of the list: once for each page, and only if the user has
 * started to scroll since the last page arrived. Rows that don't fill the screen can't be scrolled, so
 * they request the next page without that.
 */
export function usePaging({ count, loading = false, horizontal, threshold, onEndReached }: Paging) {
  // `asked` is the number of rows for which the next page was requested, or -1.
  const state = useRef({ scrolled: false, asked: -1, offset: 0, time: 0 });
  const before = useRef({ count, loading });
  const sizes = useRef({ length: 0, visible: 0 });
  useEffect(() => {
    const last = before.current;
    before.current = { count, loading };
    state.current.scrolled = false;
    const beganAnew = count < last.count;
    // After a failure the next scroll may request the page again. A list that can't be scrolled may
    // not, because it would retry without end.
    const failed = last.loading && !loading && count === last.count;
    if (beganAnew || (failed && sizes.current.length > sizes.current.visible)) state.current.asked = -1;
  }, [count, loading]);

  const look = ({ nativeEvent }: ScrollEvent) => {
    const { offset, length, visible } = along(nativeEvent, horizontal ?? false);
    sizes.current = { length, visible };
    const last = state.current;
    const time = Date.now();
    // A screen reader scrolls without `onScrollBeginDrag`, so a scroll event after a pause counts as a new scroll.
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
  /** To be called when the size of the list or of its rows has changed. */
  const measure = (size: Partial<typeof sizes.current>) => {
    const { length, visible } = Object.assign(sizes.current, size);
    if (!length || length > visible || !count || loading || state.current.asked === count) return;
    state.current.asked = count;
    void onEndReached?.();
  };
  return { look, start, measure };
}
