/*
 * Draws a share as a filled track with its percentage beside it, and gives screen readers the same
 * number.
 */
import { StyleSheet, View } from 'react-native';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** `share` is the part of the training that the user has finished, from 0 to 1. */
export function ProgressBar({ share }: { share: number }) {
  // Rounded for the label and for screen readers only. A share of 1/3 reads 33%, while the bar
  // keeps the exact width.
  const percent = Math.round(share * 100);
  return (
    <View style={styles.row} accessibilityRole="progressbar" aria-valuenow={percent} aria-label="Avance">
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${share * 100}%` }]} />
      </View>
      <ZofMediumText fontSize={12}>{percent}%</ZofMediumText>
    </View>
  );
}

/**
 * `overflow` clips the fill to the rounded ends of the track.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  track: {
    width: '85%',
    height: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: ThemeColors.mediumGray,
  },
  fill: { height: 10, borderRadius: 5, backgroundColor: ThemeColors.zofResellersReceiverSecondary },
});
