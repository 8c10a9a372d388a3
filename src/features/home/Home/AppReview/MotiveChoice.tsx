/*
 * Lets the user pick one motive from a radio group, and exports the row of a motive so that the
 * comment step can show the choice again. The choice itself belongs to the parent, which gets it
 * through onChoose.
 */
import { StyleSheet, View } from 'react-native';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { DialogTitle } from '~/ui/dialogs/texts';
import { Spacer } from '~/ui/layout/Spacer';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { motives, type Motive } from './labels';

interface MotiveChoiceProps {
  chosen: Motive | null;
  onChoose: (motive: Motive) => void;
}

/**
 * Serves as the visible title and as the group's name for screen readers.
 */
const question = 'Qué es lo que no te convence?';

export const MotiveChoice = ({ chosen, onChoose }: MotiveChoiceProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={question}>
    <DialogTitle>{question}</DialogTitle>
    <Spacer />
    {(Object.keys(motives) as Motive[]).map((motive) => (
      <Press
        key={motive}
        accessibilityRole="radio"
        aria-checked={motive === chosen}
        onPress={() => onChoose(motive)}
      >
        <MotiveRow motive={motive} selected={motive === chosen} />
      </Press>
    ))}
  </View>
);

/**
 * Has no role and no press handler of its own: the list wraps it in a radio button, the comment
 * step shows it as it is.
 */
export const MotiveRow = ({ motive, selected }: { motive: Motive; selected: boolean }) => (
  <View style={styles.row}>
    <RadioDot selected={selected} />
    <ZofText fontSize={16} style={styles.label}>
      {motives[motive]}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, columnGap: 10 },
  label: { flexShrink: 1 },
});
