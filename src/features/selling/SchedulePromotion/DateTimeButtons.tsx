/*
 * Shows one moment as two buttons side by side, one for its day and one for its time. A press only
 * reports which part of which group was chosen; the parent opens the picker and passes the changed
 * `datetime` back.
 */
import { StyleSheet, View } from 'react-native';
import { formatPaddedDateInWords, formatTimeString } from '~/base/dates';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Group, Mode } from './useMoments';

interface DateTimeButtonsProps {
  group: Group;
  datetime: Date;
  onButtonPress: (mode: Mode, group: Group) => void;
}

/**
 * Spoken before the value, as in `Inicio: ` and the day, so that a screen reader can tell the
 * start buttons from the end buttons on the same page.
 */
const names = { start: 'Inicio', end: 'Fin' };

/** Two buttons that show the day and the time, and open a picker for them. */
export const DateTimeButtons = ({ group, datetime, onButtonPress }: DateTimeButtonsProps) => {
  const button = (mode: Mode, text: string) => (
    <Press
      label={`${names[group]}: ${text}`}
      onPress={() => onButtonPress(mode, group)}
      style={styles.button}
    >
      <ZofText fontSize={16} style={styles.text}>
        {text}
      </ZofText>
      <Picture name="chevron/chevron-down" size={18} />
    </Press>
  );
  return (
    <View style={styles.row}>
      {button('date', formatPaddedDateInWords(datetime))}
      {button('time', formatTimeString(datetime))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 24 },
  button: {
    flex: 1,
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 0.5,
    borderColor: ThemeColors.darkGrey,
  },
  text: { color: ThemeColors.warmGray },
});
