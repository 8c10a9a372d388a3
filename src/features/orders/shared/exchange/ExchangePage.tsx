import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface ExchangePageProps {
  /** Stays in sight. */
  footer: ReactNode;
  children: ReactNode;
}

/** One of the three steps of an exchange. */
export const ExchangePage = ({ footer, children }: ExchangePageProps) => (
  <ScreenSafeArea style={styles.page}>
    <ScrollArea contentContainerStyle={styles.content}>{children}</ScrollArea>
    <View style={styles.footer}>{footer}</View>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFF' },
  content: { paddingBottom: 20 },
  footer: { rowGap: 10, paddingVertical: 12, paddingHorizontal: 20 },
});
