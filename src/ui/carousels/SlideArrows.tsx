import { StyleSheet, View } from 'react-native';
import { CarouselLeftArrow, CarouselRightArrow } from '../buttons/CarouselArrows';

interface SlideArrowsProps {
  /** The index of the visible slide. */
  place: number;
  count: number;
  onMove: (place: number) => void;
}

/** The arrows over the edges of a slide. They are low, because a swipe often starts at an edge. */
export const SlideArrows = ({ place, count, onMove }: SlideArrowsProps) => (
  <View style={styles.band}>
    {place > 0 && <CarouselLeftArrow onPress={() => onMove(place - 1)} />}
    {place < count - 1 && <CarouselRightArrow onPress={() => onMove(place + 1)} />}
  </View>
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    zIndex: 1,
    top: '50%',
    left: 0,
    right: 0,
    height: 80,
    marginTop: -40,
    pointerEvents: 'box-none',
  },
});
