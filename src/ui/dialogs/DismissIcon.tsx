/*
 * A close button whose touch area of 44 by 44 is larger than its picture. `style` comes last, so a
 * dialog can position it.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';

export const DismissIcon = ({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) => (
  <Press label="Cerrar" onPress={onPress} style={[styles.area, style]}>
    <Picture name="x-circle" size={25} />
  </Press>
);

/**
 * `slot` in `HeartInfoModal` has the same width and must change together with this one.
 */
const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
