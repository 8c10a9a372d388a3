/*
 * Draws one pressable tile with an icon above its text, or a loader in their place while `loading`
 * is set.
 */
import { StyleSheet, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { Picture, type PictureName } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofBoldText } from '~/ui/text';
import { responsiveWidth, ThemeColors } from '~/ui/theme';

interface PhotoTileProps {
  /**
   * Also the accessible label, so the tile keeps its name while the loader hides the visible text.
   */
  text: string;
  icon: PictureName;
  loading?: boolean;
  /**
   * Any result is accepted, so a handler may return a promise.
   */
  onPress: () => unknown;
}

/** A large button that opens the camera or the gallery. */
export const PhotoTile = ({ text, icon, loading, onPress }: PhotoTileProps) => (
  <ButtonPress label={text} loading={loading} onPress={onPress} style={styles.tile}>
    {loading ? (
      <Loader />
    ) : (
      <View style={styles.content}>
        <Picture name={icon} size={65} tint={ThemeColors.zofRed} />
        <ZofBoldText fontSize={16}>{text}</ZofBoldText>
      </View>
    )}
  </ButtonPress>
);

/**
 * `flex: 1` makes tiles that stand in one row share its width equally.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    height: responsiveWidth(100 / 3),
    borderRadius: 10,
    backgroundColor: ThemeColors.mediumGray,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 8 },
});
