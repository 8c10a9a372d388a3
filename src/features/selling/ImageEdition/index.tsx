import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import type { EditedPhoto } from '~/state/sell/photo';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { step, type StepProps } from '../shared/step';

/** The second step of publishing: the seller sorts, crops or deletes the photos of the new product. */
function ImageEdition({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const goOn = (files: string[], photos: EditedPhoto[]) => {
    dispatch(changeImages(files.map((uri, i) => ({ uri, source: photos[i] }))));
    navigate('CategorySelection');
  };
  // Not when the page unmounts, because by then the seller may have chosen new photos.
  const leave = (photos: EditedPhoto[], isChanged: boolean) => {
    // A product that failed to be published keeps them.
    if (isChanged && photos.length)
      dispatch(changeImages(photos.map(({ uri, width, height }) => ({ uri, width, height }))));
    dispatch(selectImagesForSelling());
  };
  return (
    <PhotoEditor
      initial={draft.images.map(
        ({ original, width, height, source }) => source ?? { id: original, uri: original, width, height },
      )}
      action="CONTINUAR"
      onReady={goOn}
      // `navigate` asks her first if she would lose the photos.
      onBack={() => navigate('ImageSelection')}
      onLeave={leave}
    />
  );
}

export default step(ImageEdition, 'images');
