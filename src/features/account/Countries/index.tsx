/*
 * Draws two country rows: the current one is plain and carries a check mark, the other is
 * pressable and leaves for the app store. The choice is fixed in the markup, so no press here
 * changes a selection.
 */
import { StyleSheet, View } from 'react-native';
import { openChileanStorePage } from '~/state/app/storePage';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Picture, type PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * Returns a fragment, so that flag and name are direct children of the row and get its columnGap.
 * The name takes the free width, which pushes the check mark to the right edge.
 */
const Country = ({ flag, name }: { flag: PictureProps['name']; name: string }) => (
  <>
    <Picture name={flag} size={28} />
    <ZofText fontSize={17} style={styles.name}>
      {name}
    </ZofText>
  </>
);

/** This app is only for Argentina. "Chile" opens the Chilean app's page in the app store. */
export default function Countries() {
  useHeader({ title: 'País' });
  return (
    <ScreenSafeArea style={styles.page}>
      <View accessible accessibilityLabel="Argentina, elegida" style={styles.row}>
        <Country flag="flags/argentina" name="Argentina" />
        <Picture name="check" size={22} tint={ThemeColors.zofRed} />
      </View>
      <Press label="Chile" onPress={openChileanStorePage} style={styles.row}>
        <Country flag="flags/chile" name="Chile" />
      </Press>
    </ScreenSafeArea>
  );
}

/**
 * The grey page shows through the rowGap of 1 as a thin line between the white rows.
 */
const styles = StyleSheet.create({
  page: { rowGap: 1, backgroundColor: ThemeColors.backgroundGrey },
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingHorizontal: 20,
    backgroundColor: ThemeColors.white,
  },
  name: { flex: 1 },
});
