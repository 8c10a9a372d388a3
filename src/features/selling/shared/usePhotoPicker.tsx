/*
 * Gets photos from the gallery or the camera and passes them on only if all of them fit and are
 * large enough. Both ways run through `open`, which asks for permission, checks the room, waits
 * for the picker and shows the dialog of the first check that fails. The caller has to render
 * `dialog`.
 */
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { PickedPhoto } from '~/platform/gallery.types';
import type { Permission } from '~/platform/permission.types';
import type { Size } from '~/platform/photo.types';
import { pickPhotos, takePhoto } from '~/platform/photos';
import { useMediaPermissions } from './photoPermissions';

/** The highest number of photos of a product. */
export const MOST_PHOTOS = 6;

/**
 * Exactly 700x875 passes, 699x2000 doesn't. `usePreparation` applies the same limit after scaling.
 */
export const isTooSmall = ({ width, height }: Size): boolean => width < 700 || height < 875;

const problems = {
  full: {
    title: 'Límite alcanzado',
    message: 'Alcanzaste el máximo de 6 fotos. Para subir una nueva, elimina alguna de la existentes.',
  },
  small: { title: 'Error', message: 'Las imagenes deben tener un tamaño minimo 700x875 pixeles.' },
  unreadable: { title: 'Error', message: 'No pudimos abrir la foto. Probá con otra.' },
};

/**
 * Lets the user choose photos from the gallery or take one, up to `room` photos. If one of them is too small, none
 * is used.
 */
export function usePhotoPicker(room: number, onPick: (photos: PickedPhoto[]) => void) {
  const ask = useMediaPermissions();
  const [opened, setOpened] = useState<Permission>();
  const { show, dialog } = useErrorDialog();

  const open = async (what: Permission, pick: () => Promise<PickedPhoto[]>) => {
    if (!(await ask(what))) return;
    if (room <= 0) return show(problems.full);
    setOpened(what);
    // A failure becomes `undefined`, to keep it apart from an empty list, which ends without a
    // dialog or a call of `onPick`.
    const photos = await pick().catch(() => undefined);
    setOpened(undefined);
    if (!photos) show(problems.unreadable);
    else if (photos.length > room) show(problems.full);
    else if (photos.some(isTooSmall)) show(problems.small);
    else if (photos.length) onPick(photos);
  };

  return {
    isGalleryOpen: opened === 'photos',
    openGallery: () => open('photos', () => pickPhotos({ limit: room })),
    // Without a photo, `[[]].flat()` gives the empty list.
    openCamera: () => open('camera', async () => [(await takePhoto({ keep: true })) ?? []].flat()),
    dialog,
  };
}
