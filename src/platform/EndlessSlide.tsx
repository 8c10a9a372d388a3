/*
 * Runs one offset from 0 to the full distance again and again, and restarts when direction,
 * distance or duration changes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { EndlessSlideProps } from './EndlessSlide.types';

/** Moves its content at a constant speed, in an endless loop. */
export function EndlessSlide({ falls, distance, duration, style, children }: EndlessSlideProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!distance) return;
    // A stopped loop leaves the offset midway, and the next one would start from there.
    offset.setValue(0);
    const slide = {
      toValue: falls ? distance : -distance,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    };
    // With a distance of 300 each round ends at -300 and jumps back to 0, which goes unseen only
    // if the content repeats every 300 pixels.
    const loop = Animated.loop(Animated.timing(offset, slide));
    loop.start();
    return () => loop.stop();
  }, [offset, falls, distance, duration]);
  const transform = [falls ? { translateY: offset } : { translateX: offset }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
