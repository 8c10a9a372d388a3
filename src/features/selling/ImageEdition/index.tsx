import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { step, type StepProps } from '../shared/step';

/** The second step of publishing: the seller sorts, crops or deletes the photos of the new product. */
function ImageEdition({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Leaving clears the photos. That happens in `beforeRemove` and not when the page unmounts, because by then the
  // seller may have chosen new photos.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(selectImagesForSelling())),
    [navigation, dispatch],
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
      // `navigate` asks her first, because she would lose the photos.
      onBack={() => navigate('ImageSelection')}
    />
  );
}

export default step(ImageEdition, 'images');
