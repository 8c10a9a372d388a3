import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useBack } from '~/platform/back';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { imagesForm } from '~/state/product/forms';
import { editProductImages } from '~/state/product/sellerCreators';
import { editor, type EditorProps } from '../shared/editor';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';

/** Edits the photos of a published product. This page sends them itself, apart from the other changes. */
function EditProductImage({ product }: EditorProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { tell, dialog } = useErrorDialog();
  // The Android back key does nothing here. Going back would lose the edited photos.
  useBack(() => undefined, useIsFocused());
  const photos = [product.main_image ?? [], product.secondary_images ?? []].flat();
  const send = async (files: string[]) => {
    const last = await dispatch(editProductImages(product.id, imagesForm(files)));
    if (isFailure(last)) tell(last);
    else if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <>
      <PhotoEditor
        initial={photos.map(({ original }) => ({ id: original, uri: original }))}
        action="GUARDAR"
        onReady={send}
      />
      {dialog}
    </>
  );
}

export default editor(EditProductImage);
