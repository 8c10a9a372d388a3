/*
 * Draws a black bar with the title of a tab and the shop buttons beside it.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { onIOS } from '~/platform/device';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The header of a tab that has a title. It leaves the space for the status bar itself. */
export function TabTitleHeader({ title }: { title: string }) {
  // Read from the context directly because `useSafeAreaInsets` throws if there is no provider.
  // Here `top` is then undefined and the bar has no extra padding.
  const top = use(SafeAreaInsetsContext)?.top;
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <ZofMediumText accessibilityRole="header" numberOfLines={1} fontSize={21} style={styles.title}>
          {title}
        </ZofMediumText>
        <ShopButtons />
      </View>
    </View>
  );
}

/**
 * The title takes the width that the buttons leave, so on iOS it is centred in that space and not
 * on the screen.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: ThemeColors.black },
  row: { height: 43.5, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  title: { flex: 1, color: ThemeColors.white, textAlign: onIOS ? 'center' : 'left' },
});
