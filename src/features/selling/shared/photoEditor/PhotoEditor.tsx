import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLeavingQuestion, type Question } from '~/blocks/useLeavingQuestion';
import type { Cut } from '~/platform/photo.types';
import { cutPhoto } from '~/platform/photoWork';
import { CATALOGUE } from '~/platform/resizeImage';
import type { EditedPhoto } from '~/state/sell/photo';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { CropDialog } from '~/ui/gestures/CropDialog';
import { useGestures } from '~/ui/gestures/useGestures';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { PageHeader } from '../PageHeader';
import { MOST_PHOTOS, usePhotoPicker } from '../usePhotoPicker';
import { ImageEditionItem, ITEM_HEIGHT } from './ImageEditionItem';
import { useEditedPhotos } from './useEditedPhotos';
import { usePreparation } from './usePreparation';

interface PhotoEditorProps {
  initial: EditedPhoto[];
  /** The photos to start with, if the seller has changed the `initial` ones before. */
  changed?: EditedPhoto[];
  /** The text of the last button. */
  action: string;
  /** Gets the files to send, the main photo first, and the photos from which they were made. */
  onReady: (files: string[], photos: EditedPhoto[]) => unknown;
  /** Called after each change. */
  onChange?: (photos: EditedPhoto[]) => void;
  /** Whether closing the page would lose something. `isChanged`: whether the photos are other ones than `initial`. */
  isUnfinished: (isChanged: boolean) => boolean;
  /** The question about that. */
  question: Question;
  /** Called when she agrees to lose it. */
  onLeave?: () => void;
}

/** Lets the seller add, sort, crop and delete the photos of a product. */
export function PhotoEditor({
  initial,
  changed = initial,
  action,
  onReady,
  onChange,
  ...leaving
}: PhotoEditorProps) {
  const SortableList = useGestures()?.SortableList;
  const { photos, ...edit } = useEditedPhotos(changed);
  const picker = usePhotoPicker(MOST_PHOTOS - photos.length, edit.add);
  const { isBusy, send, fail, dialog } = usePreparation(photos, edit.mark, onReady);
  const [cropped, setCropped] = useState<number>();
  const urisOf = (list: EditedPhoto[]) => list.map(({ uri }) => uri).join();
  const isChanged = urisOf(photos) !== urisOf(initial);
  useLeavingQuestion(leaving.isUnfinished(isChanged), leaving.question, leaving.onLeave);
  const keep = useEffectEvent(() => isChanged && onChange?.(photos));
  useEffect(() => void keep(), [photos]);

  const crop = async (part: Cut) => {
    const made = await cutPhoto(photos[cropped!]!.uri, part, CATALOGUE).catch(() => undefined);
    if (made) edit.cut(cropped!, made.uri);
    else fail();
    setCropped(undefined);
  };
  const renderItem = (photo: EditedPhoto, place: number) => (
    <ImageEditionItem
      key={photo.id}
      photo={photo}
      place={place}
      onCrop={() => setCropped(place)}
      onUndo={() => edit.undo(place)}
      onDelete={() => edit.remove(place)}
    />
  );
  return (
    <ScreenSafeArea>
      <PageHeader title="Editá tus fotos" />
      <ZofText style={styles.hint}>Mantené apretadas tus fotos y arrastralas para ordenarlas!</ZofText>
      <View style={[styles.list, isBusy && styles.still]}>
        {SortableList ? (
          <SortableList
            items={photos}
            idOf={({ id }) => id}
            rowHeight={ITEM_HEIGHT}
            renderItem={renderItem}
            onSort={edit.sort}
          />
        ) : (
          <ScrollArea>{photos.map(renderItem)}</ScrollArea>
        )}
      </View>
      <View style={styles.footer}>
        <View style={styles.bars}>
          <PrimaryButton
            text="Abrir galería"
            icon="images"
            disabled={isBusy}
            onPress={picker.openGallery}
            style={styles.bar}
          />
          <PrimaryButton
            text="Sacar foto"
            icon="camera"
            disabled={isBusy}
            onPress={picker.openCamera}
            style={styles.bar}
          />
        </View>
        <PrimaryButton text={action} onPress={send} loading={isBusy} disabled={!photos.length} />
      </View>
      {picker.dialog}
      {dialog}
      <CropDialog
        uri={cropped === undefined ? undefined : photos[cropped]?.uri}
        shape={CATALOGUE}
        onClose={() => setCropped(undefined)}
        onCut={crop}
      />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, textAlign: 'center' },
  list: { flex: 1 },
  // The photos can't be changed while they are being prepared.
  still: { pointerEvents: 'none', opacity: 0.6 },
  footer: { rowGap: 12, paddingVertical: 15, paddingHorizontal: 20 },
  bars: { flexDirection: 'row', columnGap: 12 },
  bar: { flex: 1, backgroundColor: ThemeColors.darkGrey },
});
