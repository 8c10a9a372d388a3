/*
 * Centres a title, a text and one button on a page of their own. It holds no state and never
 * leaves by itself: what happens next lies in the caller's `onPress`. `PartingResultPage`, for
 * one, passes its `onRead` there and uses it for going back too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProgrammeNoticeProps {
  title: string;
  titleSize?: number;
  /** Rendered inside a `Text`, so it can only contain texts. */
  children: ReactNode;
  action?: string;
  onPress: () => unknown;
}

/** A page that tells the result of something, with one button. */
export const ProgrammeNotice = ({
  title,
  titleSize = 18,
  children,
  action = 'ACEPTAR',
  onPress,
}: ProgrammeNoticeProps) => (
  <ScreenSafeArea style={styles.page}>
    <View style={styles.texts}>
      <ZofBoldText accessibilityRole="header" fontSize={titleSize} style={styles.title}>
        {title}
      </ZofBoldText>
      <ZofText style={styles.text}>{children}</ZofText>
    </View>
    <PrimaryButton text={action} onPress={onPress} style={styles.button} />
  </ScreenSafeArea>
);

/**
 * `minWidth` keeps a short label from making a narrow button, while a longer label can still widen
 * it.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', rowGap: 30, padding: 30 },
  texts: { rowGap: 15 },
  title: { textAlign: 'center', color: ThemeColors.zofResellersReceiverSecondary },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { minWidth: '40%', backgroundColor: ThemeColors.zofResellersReceiverSecondary },
});
