import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Footer } from '../NoticePage';

interface ExchangePageProps {
  /** Stays in sight. */
  footer: ReactNode;
  children: ReactNode;
}

/** One of the three steps of an exchange. */
export const ExchangePage = ({ footer, children }: ExchangePageProps) => (
  <ScreenSafeArea style={styles.page}>
    <ScrollArea contentContainerStyle={styles.content}>{children}</ScrollArea>
    <Footer>{footer}</Footer>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFF' },
  content: { paddingBottom: 20 },
});
