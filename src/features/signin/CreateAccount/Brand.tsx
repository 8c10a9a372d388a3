/*
 * Shows a heading, an invitation and a row with an icon and a text field for each entry of
 * `places`. The account is handed on whole to `Entry`, which takes the text, the error and the
 * handlers from it, so nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Entry } from './Entry';
import type { useCreateAccount } from './useCreateAccount';

/**
 * `as const` keeps the names literal, as the `field` of `Entry` requires. Their order matches
 * `typed` in form.ts, which "next" on the keyboard follows.
 */
const places = [
  { field: 'network', icon: 'heart' },
  { field: 'showroomWeb', icon: 'globe' },
] as const;

/** Asks for the brand's pages in social networks and for its web site. */
export const Brand = (account: ReturnType<typeof useCreateAccount>) => (
  <View style={styles.block}>
    <ZofBoldText fontSize={18} accessibilityRole="header">
      Tu marca
    </ZofBoldText>
    <ZofText fontSize={14}>Contanos como te encontramos en las redes</ZofText>
    {places.map(({ field, icon }) => (
      <View key={field} style={styles.row}>
        <View style={styles.icon}>
          <Picture name={icon} size={20} tint={ThemeColors.white} />
        </View>
        <View style={styles.field}>
          <Entry of={account} field={field} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * A radius of 18 is half of 36, which makes the icon's background a circle.
 */
const styles = StyleSheet.create({
  block: { marginTop: 32, rowGap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 14 },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: ThemeColors.darkGrey,
  },
  field: { flex: 1 },
});
