/*
 * Frames a menu: its rows scroll inside the safe area, which gives the page its background colour,
 * with some space above the first row and below the last.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';

export const MenuPage = ({ children }: { children: ReactNode }) => (
  <ScreenSafeArea style={styles.page}>
    <ScrollArea contentContainerStyle={styles.rows}>{children}</ScrollArea>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  rows: { paddingVertical: 12 },
});
