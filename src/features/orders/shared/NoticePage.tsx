import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface NoticePageProps {
  head: ReactNode;
  /** What one has to know or do, line by line. */
  children: ReactNode;
  /** The buttons, always in sight. */
  footer: ReactNode;
}

export const NoticePage = ({ head, children, footer }: NoticePageProps) => (
  <ScreenSafeArea>
    <ScrollArea>
      {head}
      <View style={styles.lines}>{children}</View>
    </ScrollArea>
    <Footer>{footer}</Footer>
  </ScreenSafeArea>
);

export const Footer = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  lines: { rowGap: 24, paddingVertical: 28, paddingHorizontal: 24 },
  footer: { rowGap: 10, paddingVertical: 12, paddingHorizontal: 20 },
});
