/*
 * Draws its children on a white, padded card with rounded corners and a soft shadow. The caller's
 * `style` comes last, so it can replace for example the padding of 20.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemeColors } from '../theme';
import { softShadow } from './shadow';

interface ContentCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ContentCard = ({ style, children }: ContentCardProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    padding: 20,
    borderRadius: 4,
    justifyContent: 'center',
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});
