import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import type { EditedPhoto } from '~/state/sell/photo';
import { uploadOf } from '~/state/sell/uploads';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { step, type StepProps } from '../shared/step';

/** The second step of publishing: the seller sorts, crops or deletes the photos of the new product. */
function ImageEdition({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isSent = useAppSelector((state) => uploadOf(state) !== undefined);
  // Leaving clears the photos. That happens in `beforeRemove` and not when the page unmounts, because by then the
  // seller may have chosen new photos.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(selectImagesForSelling())),
    [navigation, dispatch],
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
      // `navigate` asks her first if she would lose the photos.
      onBack={() => navigate('ImageSelection')}
    />
  );
}

export default step(ImageEdition, 'images');
