import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollArea } from '../list/ScrollArea';
import { ScreenSafeArea } from './ScreenSafeArea';

interface FooterProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The buttons at the lower end of a page, one below the other. */
export const Footer = ({ style, children }: FooterProps) => (
  <View style={[styles.footer, style]}>{children}</View>
);

interface FooterPageProps {
  /** The buttons. */
  footer: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page whose content scrolls while the buttons below it stay visible. */
export const FooterPage = ({ footer, footerStyle, style, contentStyle, children }: FooterPageProps) => (
  <ScreenSafeArea style={style}>
    <ScrollArea contentContainerStyle={contentStyle}>{children}</ScrollArea>
    <Footer style={footerStyle}>{footer}</Footer>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({
  footer: { rowGap: 10, paddingVertical: 12, paddingHorizontal: 20 },
});
