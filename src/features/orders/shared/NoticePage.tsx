import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterPage } from '~/ui/layout/FooterPage';

interface NoticePageProps {
  head: ReactNode;
  /** The lines of the notice. */
  children: ReactNode;
  /** The buttons. They stay visible while the rest scrolls. */
  footer: ReactNode;
}

export const NoticePage = ({ head, children, footer }: NoticePageProps) => (
  <FooterPage footer={footer}>
    {head}
    <View style={styles.lines}>{children}</View>
  </FooterPage>
);

const styles = StyleSheet.create({
  lines: { rowGap: 24, paddingVertical: 28, paddingHorizontal: 24 },
});
