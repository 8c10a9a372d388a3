import { StyleSheet, View } from 'react-native';
import { ThemeColors } from '../theme';

/** Only a drawing: the row around it handles the press and tells screen readers whether it is selected. */
export const RadioDot = ({ selected }: { selected?: boolean }) => (
  <View style={[styles.circle, selected && styles.selected]}>{selected && <View style={styles.dot} />}</View>
);

const styles = StyleSheet.create({
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'rgb(224,221,221)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: ThemeColors.zofRed },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ThemeColors.zofRed },
});
