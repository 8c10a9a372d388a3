import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate } from '~/navigation/navigation';
import { useBack } from '~/platform/back';
import { useAppDispatch } from '~/state/hooks';
import { changeImages, selectImagesForSelling } from '~/state/sell/creators';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { step, type StepProps } from '../shared/step';

/** The photos of a new product, before anything else is said of it. */
function ImageEdition({ draft }: StepProps<'images'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useBack(() => undefined, useIsFocused());
  // Whoever goes back begins with other photos. Later, as the page closes, these may have been chosen already.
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
    />
  );
}

export default step(ImageEdition, 'images');
