import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useIsMember } from './useIsMember';

interface FormPageProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page with text fields. A touch beside the fields hides the keyboard. */
export const FormPage = ({ style, children }: FormPageProps) => (
  <ScreenSafeArea>
    <ScrollArea contentContainerStyle={[styles.content, style]}>{children}</ScrollArea>
  </ScreenSafeArea>
);

/** The title of a page, and the step of the registration, such as "Paso 1/3". A member has no steps. */
export function StepTitle({ title, step }: { title: string; step?: string }) {
  const isMember = useIsMember();
  return (
    <View style={styles.title}>
      <ZofBoldText fontSize={22} accessibilityRole="header" style={styles.text}>
        {title}
      </ZofBoldText>
      {!!step && !isMember && (
        <ZofBoldText fontSize={18} style={styles.text}>
          {step}
        </ZofBoldText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, paddingVertical: 24 },
  title: { rowGap: 6 },
  text: { color: ThemeColors.black, textAlign: 'center' },
});
