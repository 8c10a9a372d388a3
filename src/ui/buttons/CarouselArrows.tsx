/*
 * Lays two pressable strips over the left and right edges of a carousel, which itself decides what
 * a press does.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';

interface ArrowProps {
  onPress?: () => unknown;
}

export const CarouselLeftArrow = ({ onPress }: ArrowProps) => (
  <Press label="Anterior" onPress={onPress} style={[styles.edge, { left: 0 }]}>
    <Picture name="chevron-left" size={24} style={styles.chevron} />
  </Press>
);

export const CarouselRightArrow = ({ onPress }: ArrowProps) => (
  <Press label="Siguiente" onPress={onPress} style={[styles.edge, { right: 0 }]}>
    <Picture name="chevron-right" size={24} style={styles.chevron} />
  </Press>
);

/**
 * Top and bottom at 0 stretch the strip to its parent's full height. The radius of 12 is half the
 * icon's 24, so its backing is a circle.
 */
const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    bottom: 0,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Makes the dark arrow visible on a dark photo too.
  chevron: { borderRadius: 12, backgroundColor: 'rgba(255,255,255,0.75)' },
});
