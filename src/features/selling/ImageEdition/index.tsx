import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import type { EditedPhoto } from '~/state/sell/photo';
import { uploadOf } from '~/state/sell/state';
import type { AppState } from '~/state/store';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { step, type StepProps } from '../shared/step';

const unpublished = {
  title: 'Tu producto no está publicado',
  message: 'Si salís ahora, se pierden las fotos y todo lo que cargaste.',
  stayText: 'SEGUIR PUBLICANDO',
};

/** The second step of publishing: the seller sorts, crops or deletes the photos of the new product. */
function ImageEdition({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const isSent = useAppSelector((state) => uploadOf(state) !== undefined);
  const { getState } = useStore<AppState>();
  const { key } = draft;
  // Leaving clears the photos, unless the seller has chosen new ones meanwhile.
  useEffect(
    () => () => {
      if (getState().sell.key === key) dispatch(selectImagesForSelling());
    },
    [getState, key, dispatch],
  );
  const goOn = (files: string[], photos: EditedPhoto[]) => {
    dispatch(changeImages(files.map((uri, i) => ({ uri, source: photos[i] }))));
    navigate('CategorySelection');
  };
  // As `useLeaving` does for texts: a product that failed to be published waits with all its changes.
  const keep = (photos: EditedPhoto[]) => {
    if (isSent && photos.length) dispatch(changeImages(photos.map((source) => ({ ...source, source }))));
  };
  return (
    <PhotoEditor
      initial={draft.images.map(
        ({ original, width, height, source }) => source ?? { id: original, uri: original, width, height },
      )}
      action="CONTINUAR"
      onReady={goOn}
      onChange={keep}
      // This page stays open under all later steps, so it also asks when the seller leaves one of them.
      isUnfinished={() => !isSent}
      question={unpublished}
    />
  );
}

export default step(ImageEdition, 'images');
