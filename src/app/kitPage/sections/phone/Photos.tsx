/*
 * Takes photos from the gallery or the camera, lists their measures, and prepares or crops the
 * first one. Both sources fill the same list, and its first entry is the input of both edits. The
 * edits in turn share one result, so the preview shows whichever finished last.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import type { PickedPhoto } from '~/platform/gallery.types';
import type { Size } from '~/platform/photo.types';
import { pickPhotos, takePhoto } from '~/platform/photos';
import { cutPhoto } from '~/platform/photoWork';
import { requestPermission } from '~/platform/requestPermission';
import { CATALOGUE, resizeImage } from '~/platform/resizeImage';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { CropDialog } from '~/ui/gestures/CropDialog';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';

export function Photos() {
  const [photos, setPhotos] = useState<PickedPhoto[]>([]);
  // Width and height are kept with the address because the preview derives its height from them:
  // 800 × 1000 is drawn as 200 × 250.
  const [changed, setChanged] = useState<Size & { uri: string }>();
  // The photo being cropped, or undefined when no crop is under way.
  const [cropped, setCropped] = useState<string>();
  // Undefined while the list is empty, which hides the two editing buttons.
  const first = photos[0];

  const take = async () => {
    // The camera is opened only after permission; a refusal leaves everything as it was.
    if (!(await requestPermission('camera', 'cámara'))) return;
    const taken = await takePhoto({ keep: true });
    // A new photo replaces the list instead of joining it. Without a photo the earlier list stays.
    if (taken) setPhotos([taken]);
  };
  return (
    <>
      <OutlineButton
        text="Elegir fotos"
        onPress={async () => setPhotos(await pickPhotos({ limit: 6, within: { height: 1250 } }))}
      />
      <Spacer />
      <OutlineButton text="Sacar foto" onPress={take} />
      <Spacer />
      {photos.map(({ uri, name, width, height, size }) => (
        <ZofText key={uri}>{`${name}: ${width} × ${height}, ${Math.round(size / 1024)} KB`}</ZofText>
      ))}
      {first && (
        <>
          <Spacer />
          <OutlineButton
            text="Preparar para publicar"
            onPress={async () => {
              // The address comes back as "edited" and is stored as uri, the name that the preview
              // reads.
              const { edited, width, height } = await resizeImage(first);
              setChanged({ uri: edited, width, height });
            }}
          />
          <Spacer />
          <OutlineButton text="Recortar" onPress={() => setCropped(first.uri)} />
        </>
      )}
      {changed && (
        <>
          <Spacer />
          <ZofText>{`Quedó de ${changed.width} × ${changed.height}`}</ZofText>
          <Image
            source={changed.uri}
            accessibilityLabel="La foto lista"
            style={{ width: 200, height: (200 * changed.height) / changed.width }}
          />
        </>
      )}
      <CropDialog
        uri={cropped}
        shape={CATALOGUE}
        onClose={() => setCropped(undefined)}
        onCut={async (cut) => {
          // A cut can only come from a crop that has an address, hence the "!". The address is
          // cleared after the work is done, so the dialog keeps its photo until the result is
          // stored.
          setChanged(await cutPhoto(cropped!, cut, CATALOGUE));
          setCropped(undefined);
        }}
      />
    </>
  );
}
