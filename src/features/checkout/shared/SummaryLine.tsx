import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface Action {
  action: string;
  /** What a screen reader says for it, if the text alone doesn't tell what it does. */
  label?: string;
  disabled?: boolean;
  onPress: () => unknown;
}
type SummaryLineProps = { name: string } & ({ amount: string } | Action);

function ActionLink({ action, label, disabled, onPress }: Action) {
  const color = disabled ? ThemeColors.fontColorGray : ThemeColors.zofRed;
  return (
    <Press label={label} disabled={disabled} onPress={onPress} style={styles.action}>
      <ZofMediumText fontSize={14} style={{ color }}>
        {action}
      </ZofMediumText>
      <Picture name="chevron-right" size={18} tint={color} />
    </Press>
  );
}

/** A line of the summary, with an amount or a button. */
export const SummaryLine = ({ name, ...rest }: SummaryLineProps) => (
  <View style={styles.line}>
    <ZofText fontSize={14}>{name}</ZofText>
    {'amount' in rest ? <ZofText fontSize={14}>{rest.amount}</ZofText> : <ActionLink {...rest} />}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 26 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    // The touch area is larger than the line. The negative margins keep it from moving other lines and the arrow.
    minHeight: 44,
    marginVertical: -9,
    paddingLeft: 20,
    marginRight: -5,
  },
});
