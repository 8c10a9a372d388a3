import { useNavigation } from '@react-navigation/native';
import { photosOf } from '~/state/product/changes';
import { imagesForm } from '~/state/product/forms';
import { editProductImages } from '~/state/product/sellerCreators';
import type { EditedPhoto } from '~/state/sell/photo';
import { editor, type EditorProps } from '../shared/editor';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { unsavedQuestion, useNewPhotos } from '../shared/unsaved';

/** Edits the photos of a published product. This page sends them itself, apart from the other changes. */
function EditProductImage({ product }: EditorProps) {
  const navigation = useNavigation();
  const { waiting, change, forget, send, isSending } = useNewPhotos(product);
  const saved = [product.main_image ?? [], product.secondary_images ?? []].flat();
  const save = (files: string[], photos: EditedPhoto[]) => {
    change({ photos, files, before: photosOf(product) });
    return send(`guardar las fotos de "${product.title}"`, editProductImages(product.id, imagesForm(files)), {
      onDone: () => navigation.goBack(),
      // This page can't open without the one below it, which leads here.
      page: { key: '', name: 'EditProduct', params: { productId: product.id } },
    });
  };
  return (
    <PhotoEditor
      // Begins anew with the saved photos, if she has left the page open below another one.
      key={photosOf(product)}
      initial={saved.map(({ original }) => ({ id: original, uri: original }))}
      changed={waiting.files.length ? waiting.photos : undefined}
      action="GUARDAR"
      onReady={save}
      isUnfinished={(isChanged) => isChanged && !isSending}
      question={unsavedQuestion}
      onLeave={forget}
    />
  );
}

export default editor(EditProductImage);
