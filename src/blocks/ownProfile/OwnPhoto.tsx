/*
 * Draws a round photo, or an icon while there is none, above a text that changes with it. It keeps
 * no state: the caller passes the address and hears of a press.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText } from '~/ui/text';
import { responsiveWidth, ThemeColors } from '~/ui/theme';

export interface OwnPhotoProps {
  /** The address of the photo, if the user has one. */
  photo?: string;
  /**
   * Called on the press, before a photo is chosen, so it gets no argument.
   */
  onChange: () => void;
}

/** The user's own photo. She presses it to choose another one. */
export const OwnPhoto = ({ photo, onChange }: OwnPhotoProps) => (
  <Press onPress={onChange} style={styles.area}>
    <View style={styles.circle}>
      {photo ? (
        <RemotePicture source={photo} contentFit="contain" style={StyleSheet.absoluteFill} />
      ) : (
        <Picture name="addphoto" size={SIZE / 2} />
      )}
    </View>
    <ZofMediumText fontSize={14}>{photo ? 'Editar foto' : 'Cargar foto'}</ZofMediumText>
  </Press>
);

/**
 * Has to stand before `styles`, which reads it at once; `OwnPhoto` reads it only when it renders.
 */
const SIZE = responsiveWidth(32);

const styles = StyleSheet.create({
  area: { alignSelf: 'center', alignItems: 'center', rowGap: 10, paddingHorizontal: 16 },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: ThemeColors.mediumGray,
  },
});
