import { StyleSheet, type StyleProp, type ImageStyle } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';

const LightBulbIcon = ({ white, style }: { white?: boolean; style?: StyleProp<ImageStyle> }) => (
  <Picture name={white ? 'light-bulb-2/light-bulb' : 'light-bulb/light-bulb'} size={24} style={style} />
);

export const TipHeaderButton = ({ onPress }: { onPress?: () => unknown }) => (
  <Press label="Consejos" onPress={onPress} activeOpacity={0.5} style={styles.area}>
    <LightBulbIcon white />
  </Press>
);

const styles = StyleSheet.create({
  // The touch area reaches 20 beyond the icon, but takes no space in the header.
  area: { right: 15, padding: 20, margin: -20 },
});
