import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface FormPageProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page of fields. A touch beside them puts the keyboard away. */
export const FormPage = ({ style, children }: FormPageProps) => (
  <ScreenSafeArea>
    <ScrollArea contentContainerStyle={[styles.content, style]}>{children}</ScrollArea>
  </ScreenSafeArea>
);

/** What the page is for, and how far the registration has come. */
export const StepTitle = ({ title, step }: { title: string; step?: string }) => (
  <View style={styles.title}>
    <ZofBoldText fontSize={22} accessibilityRole="header" style={styles.text}>
      {title}
    </ZofBoldText>
    {!!step && (
      <ZofBoldText fontSize={18} style={styles.text}>
        {step}
      </ZofBoldText>
    )}
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, paddingVertical: 24 },
  title: { rowGap: 6 },
  text: { color: ThemeColors.black, textAlign: 'center' },
});
