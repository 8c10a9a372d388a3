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
  /** How many pages, each as wide as the window; two at least. */
  count: number;
  /** A copy is neither read aloud nor pressed. */
  render: (index: number, isCopy: boolean) => ReactNode;
  /** Milliseconds until the next one comes by itself. */
  every: number;
  /** Somebody may be looking. */
  inView: boolean;
}

/**
 * Pages in a ring, turned by a finger or by themselves. Before the first stands a copy of the last, behind the last
 * one of the first: whoever has come to a copy is put on the page itself, which looks the same.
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

  // A page that was opened under another one could not scroll yet.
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
