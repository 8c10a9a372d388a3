import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { EndlessSlideProps } from './EndlessSlide.types';

/** Uses the browser's own animations, because React Native's would run JavaScript for every frame. */
export function EndlessSlide({ falls, distance, duration, style, children }: EndlessSlideProps) {
  const content = useRef<View>(null);
  useEffect(() => {
    const element = content.current as unknown as Partial<HTMLElement> | null;
    // Tests have no DOM, so there is no `animate`.
    const slide = element?.animate?.(
      { transform: ['none', falls ? `translateY(${distance}px)` : `translateX(${-distance}px)`] },
      { duration, iterations: Infinity },
    );
    return () => slide?.cancel();
  }, [falls, distance, duration]);
  return (
    <View ref={content} style={style}>
      {children}
    </View>
  );
}
