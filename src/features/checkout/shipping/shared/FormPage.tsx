import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';

interface FormPageProps {
  /** Over the whole width, above the fields. */
  head?: ReactNode;
  children: ReactNode;
}

/** A page of fields. A touch beside them puts the keyboard away. */
export const FormPage = ({ head, children }: FormPageProps) => (
  <ScreenSafeArea>
    <ScrollArea>
      {head}
      <View style={styles.form}>{children}</View>
    </ScrollArea>
  </ScreenSafeArea>
);

const styles = StyleSheet.create({ form: { rowGap: 12, padding: 20 } });
