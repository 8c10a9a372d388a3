import { useIsFocused } from '@react-navigation/native';
import { useBack } from '~/platform/back';
import { imagesForm } from '~/state/product/forms';
import { editProductImages } from '~/state/product/sellerCreators';
import { editor, type EditorProps } from '../shared/editor';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { useSaving } from '../shared/useSaving';

/** Edits the photos of a published product. This page sends them itself, apart from the other changes. */
function EditProductImage({ product }: EditorProps) {
  const { save, dialog } = useSaving();
  // The Android back key does nothing here. Going back would lose the edited photos.
  useBack(() => undefined, useIsFocused());
  const photos = [product.main_image ?? [], product.secondary_images ?? []].flat();
  return (
    <>
      <PhotoEditor
        initial={photos.map(({ original }) => ({ id: original, uri: original }))}
        action="GUARDAR"
        onReady={(files) => save(product, editProductImages(product.id, imagesForm(files)))}
      />
      {dialog}
    </>
  );
}

export default editor(EditProductImage);
