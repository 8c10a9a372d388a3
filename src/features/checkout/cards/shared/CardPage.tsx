import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

/** The frame of the pages that have the drawing of a card above a field. */
export const CardPage = ({ children }: { children: ReactNode }) => (
  <ScreenSafeArea>
    <ScrollArea contentContainerStyle={styles.content}>{children}</ScrollArea>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 24, paddingHorizontal: 20, paddingVertical: 28 },
});
