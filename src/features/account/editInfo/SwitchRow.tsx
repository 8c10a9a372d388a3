/*
 * Lays out one setting as a text with a switch at its end. The row keeps no state: `onSwitch` only
 * reports the press, and the switch turns when the parent passes another `value`.
 */
import { StyleSheet, View } from 'react-native';
import { Switch } from '~/ui/buttons/Switch';
import { ZofText } from '~/ui/text';

interface SwitchRowProps {
  text: string;
  value: boolean;
  onSwitch: () => unknown;
}

export const SwitchRow = ({ text, value, onSwitch }: SwitchRowProps) => (
  <View style={styles.row}>
    <ZofText fontSize={16} style={styles.text}>
      {text}
    </ZofText>
    <Switch label={text} value={value} onChange={onSwitch} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  text: { flex: 1 },
});
