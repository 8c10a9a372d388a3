/*
 * Shows the photos of one product in a horizontal strip, with buttons to add more or to delete
 * them. The component keeps no state: the photos come in as a prop, and each press goes back to
 * the parent through a callback. While photos are being resized, a loader replaces the buttons, so
 * the list can be neither extended nor emptied until the new ones are in.
 */
import { StyleSheet, View } from 'react-native';
import { MOST_EXCHANGE_PHOTOS } from '~/base/orders/exchange';
import type { ChangePhoto } from '~/state/order/state';
import { Loader } from '~/ui/layout/Loader';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export interface FaultPhotosProps {
  /**
   * For each entry the strip shows the edited picture if there is one, and the original otherwise.
   * With an empty list, the strip, the delete button and the counter are all left out.
   */
  photos: ChangePhoto[];
  /** The photos that the user has just taken are being resized. */
  resizing: boolean;
  /**
   * Offered only while there are fewer photos than MOST_EXCHANGE_PHOTOS. At the limit the button
   * disappears, and only deleting brings it back.
   */
  onAddPhotos: () => void;
  /**
   * Deletes the whole set at once; a single photo can't be removed here.
   */
  onDropPhotos: () => void;
}

/** The photos that show the staff what is wrong with a product. */
export const FaultPhotos = ({ photos, resizing, onAddPhotos, onDropPhotos }: FaultPhotosProps) => (
  <View style={styles.block}>
    <ZofMediumText fontSize={13} style={styles.text}>
      Adjuntá fotos donde se muestre el defecto del producto para que podamos validarlo* (Obligatorio y máximo
      6 fotos)
    </ZofMediumText>
    {photos.length > 0 && (
      <ScrollArea horizontal contentContainerStyle={styles.strip}>
        {photos.map(({ edited, original }, index) => (
          <RemotePicture
            key={index}
            source={edited ?? original}
            accessible
            accessibilityLabel={`Foto ${index + 1}`}
            style={styles.photo}
          />
        ))}
      </ScrollArea>
    )}
    {resizing ? (
      <View style={styles.buttons}>
        <Loader size="small" />
      </View>
    ) : (
      <View style={styles.buttons}>
        {photos.length < MOST_EXCHANGE_PHOTOS && (
          <Press label="Agregar fotos" onPress={onAddPhotos} style={[styles.button, styles.filled]}>
            <Picture name="camera" size={20} tint={ThemeColors.white} />
          </Press>
        )}
        {photos.length > 0 && (
          <>
            <Press label="Borrar las fotos" onPress={onDropPhotos} style={styles.button}>
              <Picture name="trash" size={20} tint={ThemeColors.zofRed} />
            </Press>
            <ZofText fontSize={15}>({photos.length})</ZofText>
          </>
        )}
      </View>
    )}
  </View>
);

/**
 * The button row is as high as a button, 44, so the card keeps its height when the loader takes
 * the place of the buttons. The radius of 22 is half of 44, which makes the buttons round.
 */
const styles = StyleSheet.create({
  block: { rowGap: 12 },
  text: { color: ThemeColors.zofRed },
  strip: { columnGap: 8 },
  photo: { width: 60, height: 60, borderRadius: 4, backgroundColor: ThemeColors.backgroundGrey },
  buttons: { height: 44, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  button: {
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ThemeColors.zofRed,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: ThemeColors.zofRed },
});
