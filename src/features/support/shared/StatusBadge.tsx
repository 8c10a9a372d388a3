/*
 * Shows the status of a ticket as a coloured pill with a translated label.
 */
import { StyleSheet, View } from 'react-native';
import { ZofText } from '~/ui/text';
import { responsiveWidth, ThemeColors } from '~/ui/theme';
import { translateTicketStatus } from './ticketLabels';

export function StatusBadge({ status }: { status: string }) {
  // For an unknown status the label is empty and the colour undefined. The badge then has no
  // background, but still takes up its width.
  const [label, backgroundColor] = translateTicketStatus(status);
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <ZofText fontSize={12} numberOfLines={1} style={styles.label}>
        {label}
      </ZofText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: responsiveWidth(20),
    minHeight: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 13,
  },
  label: { color: ThemeColors.lightGray },
});
