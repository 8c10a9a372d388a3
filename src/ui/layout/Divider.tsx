/*
 * Draws a horizontal line, 1 high and as wide as its parent unless `style` says otherwise.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface DividerProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ color = '#D3D2D2', style }: DividerProps) => (
  <View style={[{ width: '100%', height: 1, backgroundColor: color }, style]} />
);
