import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FooterPage } from '~/ui/layout/FooterPage';

interface ExchangePageProps {
  /** The buttons, always in sight. */
  footer: ReactNode;
  children: ReactNode;
}

/** One of the three steps of an exchange. */
export const ExchangePage = (props: ExchangePageProps) => (
  <FooterPage {...props} style={styles.page} contentStyle={styles.content} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFF' },
  content: { paddingBottom: 20 },
});
