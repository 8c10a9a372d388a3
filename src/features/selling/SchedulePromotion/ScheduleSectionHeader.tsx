/*
 * Draws the centered heading above a pair of date buttons: a red calendar, the title and a line
 * with the limit for that date. The title has the header role, so screen readers can jump between
 * the sections.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ScheduleSectionHeaderProps {
  title: string;
  subtitle: string;
}

export const ScheduleSectionHeader = ({ title, subtitle }: ScheduleSectionHeaderProps) => (
  <View style={styles.header}>
    <Picture name="calendar" size={26} tint={ThemeColors.zofRed} />
    <ZofMediumText fontSize={18} accessibilityRole="header" style={styles.title}>
      {title}
    </ZofMediumText>
    <ZofText fontSize={16}>{subtitle}</ZofText>
  </View>
);

const styles = StyleSheet.create({
  header: { rowGap: 4, alignItems: 'center' },
  title: { color: ThemeColors.zofRed },
});
