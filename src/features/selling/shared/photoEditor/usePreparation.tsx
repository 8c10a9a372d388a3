import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useStillInView } from '~/platform/inView';
import { resizeImage } from '~/platform/resizeImage';
import type { EditedPhoto } from '~/state/sell/photo';
import { isTooSmall } from '../usePhotoPicker';

/** Scales a photo down for the catalogue. A photo from the server has no size here, and is ready already. */
async function prepare({ uri, width, height }: EditedPhoto) {
  if (!width || !height) return { uri, isSmall: false };
  const { edited, ...size } = await resizeImage({ uri, width, height });
  return { uri: edited, isSmall: isTooSmall(size) };
}

/**
 * Prepares the photos for the catalogue and gives them to `onReady`. If some are too small, they are marked
 * instead.
 */
export function usePreparation(
  photos: EditedPhoto[],
  mark: (tooSmall: boolean[]) => void,
  onReady: (files: string[], photos: EditedPhoto[]) => unknown,
) {
  const isStillInView = useStillInView();
  const [isBusy, setBusy] = useState(false);
  const { show, tell, dialog } = useErrorDialog();

  const send = async () => {
    setBusy(true);
    const ready = await Promise.all(photos.map(prepare)).catch(() => undefined);
    if (!ready) tell(undefined);
    else if (ready.some(({ isSmall }) => isSmall)) {
      mark(ready.map(({ isSmall }) => isSmall));
      show({
        message: 'Las imagenes marcadas en rojo quedaron con un tamaño menor a 700x875 pixeles.',
      });
    } else if (isStillInView()) {
      const files = ready.map(({ uri }) => uri);
      await onReady(files, photos);
    }
    setBusy(false);
  };
  return { isBusy, send, fail: () => tell(undefined), dialog };
}
