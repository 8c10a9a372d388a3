import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel, FieldLine } from '~/ui/inputs/FormField';
import { ZofText } from '~/ui/text';

interface DataRowProps {
  label: string;
  value?: string | null;
  /** A button or link at the end of the line. */
  control?: ReactNode;
}

/** Looks like the text fields of the page but can't be edited. It is a text, so that a long e-mail wraps. */
export const DataRow = ({ label, value, control }: DataRowProps) => (
  <View style={rowStyle}>
    <FieldLabel text={label} />
    <FieldLine control={control}>
      <ZofText fontSize={16} selectable style={styles.value}>
        {value}
      </ZofText>
    </FieldLine>
  </View>
);

export const rowStyle = { marginTop: 20 };

const styles = StyleSheet.create({ value: { flex: 1, minWidth: 0, paddingVertical: 8 } });
