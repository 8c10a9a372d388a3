/*
 * Lays out a page's fields in a scroll area, followed by the button. The caller decides when the
 * button is disabled.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface ActionPageProps {
  text?: string;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A page with fields, and one button at its end. */
export const ActionPage = ({ text = 'CONTINUAR', disabled, onPress, children }: ActionPageProps) => (
  <ScreenSafeArea>
    <ScrollArea contentContainerStyle={styles.page}>
      <View style={styles.fields}>{children}</View>
      <PrimaryButton text={text} disabled={disabled} onPress={onPress} />
    </ScrollArea>
  </ScreenSafeArea>
);

/**
 * Growing the content and the fields pushes the button to the bottom of a short page. On a long
 * page the button follows the fields and scrolls with them.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', rowGap: 30, padding: 20 },
  fields: { flexGrow: 1, rowGap: 24 },
});
