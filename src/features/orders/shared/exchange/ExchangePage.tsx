import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FooterPage } from '~/ui/layout/FooterPage';

interface ExchangePageProps {
  /** The buttons. They stay visible while the rest scrolls. */
  footer: ReactNode;
  children: ReactNode;
}

/** The frame for the three steps of an exchange. */
export const ExchangePage = (props: ExchangePageProps) => (
  <FooterPage {...props} style={styles.page} contentStyle={styles.content} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFF' },
  content: { paddingBottom: 20 },
});
