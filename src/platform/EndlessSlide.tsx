import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { EndlessSlideProps } from './EndlessSlide.types';

/** Slides its content evenly to the left, over and over. */
export function EndlessSlide({ distance, duration, style, children }: EndlessSlideProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!distance) return;
    offset.setValue(0);
    const slide = { toValue: -distance, duration, easing: Easing.linear, useNativeDriver: true };
    const loop = Animated.loop(Animated.timing(offset, slide));
    loop.start();
    return () => loop.stop();
  }, [offset, distance, duration]);
  return <Animated.View style={[style, { transform: [{ translateX: offset }] }]}>{children}</Animated.View>;
}
