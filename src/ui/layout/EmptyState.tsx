import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';

interface EmptyStateProps {
  /** Used instead of the default style of the area. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Used instead of the default style of the picture. */
  imageStyle?: PictureProps['style'];
}

export const EmptyState = ({ containerStyle, imageStyle }: EmptyStateProps) => (
  <View style={containerStyle ?? styles.area}>
    <Picture
      name="notices/nothing-here"
      label="Por acá no hay nada todavía"
      style={imageStyle ?? styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 240 },
});
