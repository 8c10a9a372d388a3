/*
 * Draws the app's images in one place: first a few that compare size, tint and cover, then the
 * whole set with the name under each. The set is read from the two image tables, so a new entry
 * there appears here, and in the count of the title, without a change.
 */
import { StyleSheet, View } from 'react-native';
import { glyphs } from '~/ui/glyphs';
import { Picture, type PictureName } from '~/ui/Picture';
import { pictures } from '~/ui/pictures';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Sample } from '../Sample';

/**
 * An image name that is in both tables appears once, since the spread merges equal keys. That also
 * keeps the names usable as React keys.
 */
const names = Object.keys({ ...glyphs, ...pictures }) as PictureName[];
/**
 * Images that get a black background: "white" may stand anywhere in the name, but "light-bulb-2"
 * must open it. For the others the style is false, which React Native ignores.
 */
const onDark = (name: PictureName) => /white/.test(name) || name.startsWith('light-bulb-2');

export default function Pictures() {
  return (
    <>
      <Sample title="size, tint, cover">
        <View style={styles.row}>
          <Picture name="heart" size={24} label="Favoritos" />
          <Picture name="heart" size={40} tint={ThemeColors.zofRed} />
          <Picture name="promo01" style={styles.tile} />
          <Picture name="promo01" style={styles.tile} cover />
        </View>
      </Sample>
      <Sample title={`Todas (${names.length})`}>
        <View style={styles.row}>
          {names.map((name) => (
            <View key={name} style={styles.cell}>
              <Picture name={name} size={56} style={onDark(name) && styles.dark} />
              <ZofText fontSize={8} style={styles.name}>
                {name}
              </ZofText>
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
}

/**
 * The border of a tile marks its box, so the same picture with and without cover can be compared.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tile: { width: 100, height: 60, borderWidth: 1, borderColor: ThemeColors.mediumGray },
  cell: { width: 80, alignItems: 'center' },
  dark: { backgroundColor: ThemeColors.black },
  name: { marginTop: 4, textAlign: 'center' },
});
