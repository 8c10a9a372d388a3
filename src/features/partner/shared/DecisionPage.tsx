/*
 * Lays out a scrolling page with a title, free content and two buttons side by side. It keeps no
 * state: the caller decides what both buttons do and reports a running request through
 * `isSending`. That flag sets `loading` on both buttons at once, whichever of them was pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * Spread directly into a button, so these names must match the button's own props. The page's
 * `loading` and `style` come after the spread and win over it.
 */
interface Decision {
  text: string;
  onPress: () => unknown;
  disabled?: boolean;
}

interface DecisionPageProps {
  title: string;
  children?: ReactNode;
  no: Decision;
  yes: Decision;
  /** Whether the request for one of the buttons is running. */
  isSending?: boolean;
}

/** A page with two buttons at its end, for "no" and "yes". */
export const DecisionPage = ({ title, children, no, yes, isSending }: DecisionPageProps) => (
  <ScreenSafeArea>
    <ScrollArea contentContainerStyle={styles.page}>
      <ZofBoldText accessibilityRole="header" fontSize={23} style={styles.title}>
        {title}
      </ZofBoldText>
      {children}
      <View style={styles.buttons}>
        <OutlineButton
          {...no}
          loading={isSending}
          color={ThemeColors.zofResellersReceiver}
          styleText={styles.text}
          style={styles.no}
        />
        <PrimaryButton {...yes} loading={isSending} style={styles.yes} />
      </View>
    </ScrollArea>
  </ScreenSafeArea>
);

/**
 * `flex: 1` on both buttons shares the row equally between them, whatever the length of their
 * texts.
 */
const styles = StyleSheet.create({
  page: { rowGap: 20, paddingVertical: 30, paddingHorizontal: 20 },
  title: { textAlign: 'center', color: ThemeColors.zofResellersReceiverSecondary },
  buttons: { flexDirection: 'row', columnGap: 16, marginTop: 10 },
  no: { flex: 1, minWidth: 0, borderWidth: 2, borderRadius: 11 },
  yes: { flex: 1, backgroundColor: ThemeColors.zofResellersReceiver },
  text: { fontSize: 14 },
});
