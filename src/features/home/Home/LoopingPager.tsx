import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type ReactNode,
} from 'react';
import { useWindowDimensions, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { isByKeyboard } from '~/platform/focus';
import { useReducedMotion } from '~/platform/motion';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface LoopingPagerProps {
  /** The number of pages, at least two. Each is as wide as the window. */
  count: number;
  /** Renders a page. A copy should have nothing to press, and nothing for screen readers. */
  render: (index: number, isCopy: boolean) => ReactNode;
  /** After how many milliseconds the next page follows by itself. */
  every: number;
  /** Whether the user can see the pages. Otherwise they don't turn. */
  inView: boolean;
}

/**
 * Pages in an endless loop, which turn by swiping and by themselves. There is a copy of the last page before the first
 * one, and a copy of the first page after the last one. After scrolling to a copy, the pager jumps to the page itself,
 * which looks the same.
 */
export function LoopingPager({ count: last, render, every, inView }: LoopingPagerProps) {
  const { width } = useWindowDimensions();
  const area = useRef<ComponentRef<typeof ScrollArea>>(null);
  const at = useRef(1);
  const [held, setHeld] = useState(false);
  const still = useReducedMotion();

  const go = (place: number, animated = false) => {
    at.current = place;
    area.current?.scrollTo({ x: place * width, animated });
  };
  const settle = (place: number) => {
    if (place < 1) go(last);
    else if (place > last) go(1);
    else at.current = place;
  };
  const stay = useEffectEvent(() => go(at.current));
  const turn = useEffectEvent(() => {
    if (at.current === last) go(0);
    go(at.current + 1, true);
  });

  // Scrolls to the present page again when the pager gets visible or changes its width: it can't scroll while another
  // screen covers it.
  useLayoutEffect(() => stay(), [width, inView]);
  useEffect(() => {
    if (!inView || held || still) return;
    const turning = setInterval(turn, every);
    return () => clearInterval(turning);
  }, [inView, held, still, every]);

  const hold = () => setHeld(true);
  const release = () => setHeld(false);
  return (
    <ScrollArea
      ref={area}
      horizontal
      pagingEnabled
      contentOffset={{ x: width, y: 0 }}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
      onMomentumScrollEnd={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        settle(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {Array.from({ length: last + 2 }, (_, i) => (
        <View key={i} onFocus={(focus) => setHeld(isByKeyboard(focus))} onBlur={release} style={{ width }}>
          {render((i + last - 1) % last, i < 1 || i > last)}
        </View>
      ))}
    </ScrollArea>
  );
}
