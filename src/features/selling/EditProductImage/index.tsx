import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { imagesForm } from '~/state/product/forms';
import { editProductImages, photosTaken } from '~/state/product/sellerCreators';
import { editor, type EditorProps } from '../shared/editor';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { unsavedQuestion } from '../shared/unsavedQuestion';
import { useSaving } from '../shared/useSaving';

/** Edits the photos of a published product. This page sends them itself, apart from the other changes. */
function EditProductImage({ product }: EditorProps) {
  const { save, isSaving, dialog } = useSaving();
  const dispatch = useAppDispatch();
  const failed = useAppSelector((state) =>
    state.product.unsaved.find((one) => one.product.id === product.id),
  );
  const [waiting] = useState(failed?.photos);
  // From now on this page has them, and asks before it loses them.
  useEffect(() => void dispatch(photosTaken(product.id)), [dispatch, product.id]);
  const photos = [product.main_image ?? [], product.secondary_images ?? []].flat();
  return (
    <>
      <PhotoEditor
        initial={photos.map(({ original }) => ({ id: original, uri: original }))}
        changed={waiting}
        action="GUARDAR"
        onReady={(files, edited) => save(product, editProductImages(product.id, imagesForm(files)), edited)}
        isUnfinished={(isChanged) => isChanged && !isSaving}
        question={unsavedQuestion}
      />
      {dialog}
    </>
  );
}

export default editor(EditProductImage);
