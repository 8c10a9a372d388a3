import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface FormPageProps {
  /** Shown above the fields, as wide as the page. */
  head?: ReactNode;
  children: ReactNode;
}

/** A page with fields. Pressing beside a field closes the keyboard. */
export const FormPage = ({ head, children }: FormPageProps) => (
  <ScreenSafeArea>
    <ScrollArea>
      {head}
      <View style={styles.form}>{children}</View>
    </ScrollArea>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({ form: { rowGap: 12, padding: 20 } });
