import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAppSelector } from '~/state/hooks';
import { MarqueeStrip } from '../banners/MarqueeStrip';
import { CartHeaderButton } from '../header/CartHeaderButton';
import { FavouritesHeaderButton } from '../header/FavouritesHeaderButton';
import { ThemeColors } from '~/ui/theme';

interface HeaderBarProps {
  back?: ReactNode;
  /** The search field, which fills the space between the buttons. */
  children: ReactNode;
}

/**
 * A header with a search field. It begins at the upper edge of the window, so it leaves space for the system's bar.
 */
export function HeaderBar({ back, children }: HeaderBarProps) {
  const top = use(SafeAreaInsetsContext)?.top;
  const marquees = useAppSelector(({ home }) => home.marquees);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      {marquees ? <MarqueeStrip banner={marquees[0]} /> : <View style={styles.strip} />}
      <View style={styles.row}>
        {back || <View style={styles.edge} />}
        <View style={styles.field}>{children}</View>
        <FavouritesHeaderButton />
        <CartHeaderButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', backgroundColor: ThemeColors.black },
  // Keeps the space for the `MarqueeStrip` until the texts are loaded.
  strip: { height: 28 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  edge: { width: 10 },
  field: { flex: 1, minWidth: 0, alignSelf: 'stretch', justifyContent: 'center' },
});
