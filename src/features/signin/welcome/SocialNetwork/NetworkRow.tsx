/*
 * Draws one network as a radio option: a round icon with its label, and a small mark on the icon
 * once the address is complete. It keeps no state; the parent decides what is chosen and checked.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Network } from './networks';

interface NetworkRowProps {
  network: Network;
  isChosen: boolean;
  /** The user has typed a complete address for this network. */
  isChecked: boolean;
  onPress: () => void;
}

/**
 * Choice and mark are separate: `isChosen` colours the border, `isChecked` adds the badge.
 */
export const NetworkRow = ({ network, isChosen, isChecked, onPress }: NetworkRowProps) => (
  <Press
    accessibilityRole="radio"
    aria-checked={isChosen}
    label={network.label}
    onPress={onPress}
    style={styles.row}
  >
    <View style={[styles.circle, isChosen && styles.chosen]}>
      <Picture name={network.icon} size={28} />
      {isChecked && (
        <View style={styles.check}>
          <Picture name="check-circle-red/check-circle-red" size={20} />
        </View>
      )}
    </View>
    <ZofMediumText fontSize={16}>{network.label}</ZofMediumText>
  </Press>
);

/**
 * The border is there in both states, in the background colour until chosen, so choosing does not
 * shift the icon. The badge is taken out of the layout and overlaps the corner.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  circle: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 32,
    borderColor: ThemeColors.mediumGray,
    backgroundColor: ThemeColors.mediumGray,
  },
  chosen: { borderColor: ThemeColors.zofRed },
  check: {
    position: 'absolute',
    top: -4,
    right: -4,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
});
