import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { imagesForm } from '~/state/product/forms';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { editProductImages, photosTaken } from '~/state/product/sellerCreators';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';
import { editor, type EditorProps } from '../shared/editor';
import { PhotoEditor } from '../shared/photoEditor/PhotoEditor';
import { useSaving } from '../shared/useSaving';

/** Edits the photos of a published product. This page sends them itself, apart from the other changes. */
function EditProductImage({ product }: EditorProps) {
  const navigation = useNavigation();
  const { save, isSaving, dialog } = useSaving();
  const [isLeaving, setLeaving] = useState(false);
  const dispatch = useAppDispatch();
  const unsaved = useAppSelector((state) =>
    state.product.unsaved.find((one) => one.product.id === product.id),
  );
  const [waiting] = useState(unsaved?.photos);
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
        onBack={(isChanged) => (isChanged && !isSaving ? setLeaving(true) : navigation.goBack())}
      />
      <LeaveModal
        visible={isLeaving}
        title="No guardaste tus fotos"
        message="Si salís ahora, se pierden los cambios."
        stayText="SEGUIR EDITANDO"
        leaveText="Salir sin guardar"
        onStay={() => setLeaving(false)}
        onLeave={navigation.goBack}
      />
      {dialog}
    </>
  );
}

export default editor(EditProductImage);
