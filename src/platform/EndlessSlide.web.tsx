import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { EndlessSlideProps } from './EndlessSlide.types';

/** The browser moves it by itself: React Native's animations would run a script for every frame. */
export function EndlessSlide({ falls, distance, duration, style, children }: EndlessSlideProps) {
  const content = useRef<View>(null);
  useEffect(() => {
    const element = content.current as unknown as Partial<HTMLElement> | null;
    // Tests have no document.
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
