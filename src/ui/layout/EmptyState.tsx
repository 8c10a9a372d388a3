import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '../Picture';

interface EmptyStateProps {
  /** Used instead of the default style of the area. */
  containerStyle?: StyleProp<ViewStyle>;
}

export const EmptyState = ({ containerStyle }: EmptyStateProps) => (
  <View style={containerStyle ?? styles.area}>
    <Picture name="notices/nothing-here" label="Por acá no hay nada todavía" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 240 },
});
