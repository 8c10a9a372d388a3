import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '~/ui/inputs/FormField';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface DataRowProps {
  label: string;
  value?: string | null;
  /** What can be done about it, at the end of the line. */
  control?: ReactNode;
}

/** Looks like the fields above it, and is only read: a long e-mail shows whole. */
export const DataRow = ({ label, value, control }: DataRowProps) => (
  <View style={rowStyle}>
    <FieldLabel text={label} />
    <View style={styles.line}>
      <ZofText fontSize={16} selectable style={styles.value}>
        {value}
      </ZofText>
      {!!control && <View style={styles.control}>{control}</View>}
    </View>
  </View>
);

export const rowStyle = { marginTop: 20 };

const styles = StyleSheet.create({
  line: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
  },
  value: { flex: 1, minWidth: 0, paddingVertical: 8 },
  // Its picture ends where the line does.
  control: { marginRight: -12 },
});
