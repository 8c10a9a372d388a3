import { StyleSheet, View } from 'react-native';
import { Press } from '../press';
import { ThemeColors } from '../theme';

interface SwitchProps {
  /** The accessible name: what the switch turns on and off. */
  label: string;
  value: boolean;
  onChange: (value: boolean) => unknown;
  disabled?: boolean;
  /** The colour of the track while the switch is off. */
  offColor?: string;
  testID?: string;
}

/** Always shows `value`. So a caller that asks for a confirmation first can leave the switch as it was. */
export const Switch = ({ label, value, onChange, disabled, offColor, testID }: SwitchProps) => (
  <Press
    accessibilityRole="switch"
    testID={testID}
    label={label}
    aria-checked={value}
    disabled={disabled}
    hitSlop={10}
    onPress={() => onChange(!value)}
    style={[
      styles.track,
      !!offColor && { backgroundColor: offColor },
      value && styles.on,
      disabled && styles.disabled,
    ]}
  >
    <View style={styles.knob} />
  </Press>
);

const styles = StyleSheet.create({
  track: {
    width: 46,
    height: 26,
    padding: 3,
    borderRadius: 13,
    alignItems: 'flex-start',
    backgroundColor: ThemeColors.fontColorGray,
  },
  on: { alignItems: 'flex-end', backgroundColor: ThemeColors.zofRed },
  disabled: { opacity: 0.4 },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: ThemeColors.white },
});
