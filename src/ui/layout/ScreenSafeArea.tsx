import { StyleSheet } from 'react-native';
import { SafeArea } from '~/platform/SafeArea';
import type { SafeAreaProps } from '~/platform/SafeArea.types';

/** Stands around the content of nearly every screen. */
export const ScreenSafeArea = ({ style, children }: SafeAreaProps) => (
  <SafeArea style={[styles.screen, style]}>{children}</SafeArea>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
