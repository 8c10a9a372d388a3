import { StyleSheet } from 'react-native';
import { SafeArea } from '~/platform/SafeArea';
import type { SafeAreaProps } from '~/platform/SafeArea.types';

/** A `SafeArea` that fills the screen. Nearly every screen has its content in one. */
export const ScreenSafeArea = ({ style, children }: SafeAreaProps) => (
  <SafeArea style={[styles.screen, style]}>{children}</SafeArea>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
