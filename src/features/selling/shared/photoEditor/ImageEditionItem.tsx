/*
 * Draws one row of the photo editor: the picture, a caption below the first one, and its buttons.
 * It keeps no state: each press goes to a callback that `PhotoEditor` has bound to the row's
 * index. The sizes are computed once, when the module loads, and the row height is exported
 * because the sortable list has to know it.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { EditedPhoto } from '~/state/sell/photo';
import { IconButton } from '~/ui/buttons/IconButton';
import { ZofText } from '~/ui/text';
import { ThemeColors, windowSize } from '~/ui/theme';

interface ImageEditionItemProps {
  photo: EditedPhoto;
  /**
   * Index from 0, where 0 is the main photo. The spoken labels count from 1.
   */
  place: number;
  onCrop: () => void;
  /**
   * Offered only while `photo.original` is set, which cutting does and undoing reverts.
   */
  onUndo: () => void;
  onDelete: () => void;
}

/**
 * A window 400 wide gives a photo of 162 x 202.5 and a row of 242.5.
 */
const width = (windowSize.windowWidth - 40) * 0.45;
const height = (width / 4) * 5;
const LABEL = 24;
/**
 * Includes the caption's height in each row, though only the first shows one, because the list
 * takes a single height for all.
 */
export const ITEM_HEIGHT = height + LABEL + 16;

/** A photo with buttons to crop it, to undo that, and to delete it. */
export function ImageEditionItem({ photo, place, onCrop, onUndo, onDelete }: ImageEditionItemProps) {
  const name = `foto ${place + 1}`;
  return (
    <View style={styles.row}>
      <View>
        <Image
          source={photo.uri}
          accessibilityLabel={photo.error ? `La ${name} es muy chica` : `La ${name}`}
          style={[styles.photo, photo.error && styles.wrong]}
        />
        {place === 0 && <ZofText style={styles.main}>Imagen principal</ZofText>}
      </View>
      <View style={styles.controls}>
        {photo.width !== undefined && (
          <IconButton icon="crop" accessibilityLabel={`Recortar la ${name}`} onPress={onCrop} />
        )}
        {photo.original && (
          <IconButton icon="undo" accessibilityLabel={`Deshacer el recorte de la ${name}`} onPress={onUndo} />
        )}
        <IconButton icon="trash" accessibilityLabel={`Borrar la ${name}`} onPress={onDelete} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: ITEM_HEIGHT, flexDirection: 'row', justifyContent: 'center', columnGap: 20, paddingTop: 8 },
  // Without `pointerEvents: 'none'` a mouse would drag the picture out of its row.
  photo: {
    width,
    height,
    borderRadius: 4,
    backgroundColor: ThemeColors.mediumGray,
    pointerEvents: 'none',
  },
  wrong: { borderWidth: 2, borderColor: 'red' },
  main: { height: LABEL, lineHeight: LABEL, textAlign: 'center', color: ThemeColors.zofRed },
  controls: { height, justifyContent: 'space-evenly' },
});
