import { useState } from 'react';
import type { Size } from '~/platform/photo.types';
import type { EditedPhoto } from '~/state/sell/photo';

interface AddedPhoto extends Size {
  uri: string;
}

/** The photos in their order, and the functions that change them. */
export function useEditedPhotos(initial: EditedPhoto[]) {
  const [photos, setPhotos] = useState(initial);

  /** Also unmarks the photo that is at this index afterwards. Its size is checked again when the seller continues. */
  const replace = (place: number, ...by: EditedPhoto[]) =>
    setPhotos((now) =>
      [...now.slice(0, place), ...by, ...now.slice(place + 1)].map((photo, i) =>
        i === place ? { ...photo, error: false } : photo,
      ),
    );
  return {
    photos,
    add: (added: AddedPhoto[]) =>
      setPhotos((now) => [
        ...now,
        ...added.map(({ uri, width, height }) => ({ id: uri, uri, width, height })),
      ]),
    cut: (place: number, uri: string) =>
      replace(place, { ...photos[place]!, uri, original: photos[place]!.uri }),
    undo: (place: number) => {
      const { original, ...photo } = photos[place]!;
      if (original) replace(place, { ...photo, uri: original });
    },
    remove: (place: number) => replace(place),
    sort: (ids: readonly string[]) =>
      setPhotos((now) => ids.flatMap((id) => now.find((photo) => photo.id === id) ?? [])),
    mark: (tooSmall: boolean[]) =>
      setPhotos((now) => now.map((photo, i) => ({ ...photo, error: tooSmall[i] }))),
  };
}
