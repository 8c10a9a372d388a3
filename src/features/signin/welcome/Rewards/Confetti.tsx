import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EndlessSlide } from '~/platform/EndlessSlide';
import { useReducedMotion } from '~/platform/motion';
import { Picture } from '~/ui/Picture';

/** Falls slowly behind the page. */
export function Confetti() {
  const isStill = useReducedMotion();
  const [height, setHeight] = useState(0);
  const picture = <Picture cover name="welcome" style={{ width: '100%', height }} />;
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.ground}>
      <EndlessSlide falls distance={isStill ? 0 : height} duration={40_000} style={styles.pictures}>
        {picture}
        {picture}
      </EndlessSlide>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, zIndex: -1, opacity: 0.5, overflow: 'hidden' },
  // Both pictures have the height of the page: one is visible, the other waits above it and follows.
  pictures: { position: 'absolute', bottom: 0, width: '100%' },
});
