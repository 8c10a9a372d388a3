import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { changeImages, isPublishing, selectImagesForSelling } from '~/state/sell/creators';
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
  const isSent = useAppSelector(isPublishing);
  const { getState } = useStore<AppState>();
  const { key } = draft;
  // Leaving clears the photos, unless the seller has chosen new ones meanwhile.
  useEffect(
    () => () => {
      if (getState().sell.key === key) dispatch(selectImagesForSelling());
    },
    [getState, key, dispatch],
  );
  const goOn = (files: string[]) => {
    dispatch(changeImages(files.map((uri) => ({ uri }))));
    navigate('CategorySelection');
  };
  return (
    <PhotoEditor
      initial={draft.images.map(({ original, width, height }) => ({
        id: original,
        uri: original,
        width,
        height,
      }))}
      action="CONTINUAR"
      onReady={goOn}
      // This page stays open under all later steps, so it also asks when the seller leaves one of them.
      isUnfinished={() => !isSent}
      question={unpublished}
    />
  );
}

export default step(ImageEdition, 'images');
