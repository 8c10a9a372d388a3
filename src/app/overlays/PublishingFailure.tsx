/*
 * Shows the seller one dialog for each new upload error in the `sell` state. An error is news
 * until it is closed, which is remembered here by identity and not in the store. The page she is
 * on and the key of the product decide between a plain message and a dialog that leads back to the
 * review.
 */
import { useState } from 'react';
import { unsureText } from '~/base/errorTexts';
import { openReview } from '~/features/selling/shared/openReview';
import { currentRoute } from '~/navigation/navigation';
import { errorMessage } from '~/state/core/failure';
import { useAppSelector } from '~/state/hooks';
import type { FailedUpload } from '~/state/sell/state';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

function whyNot(error: FailedUpload): string {
  // Comes first, so an unsure outcome is never reported as a definite failure.
  if (error.unsure) return unsureText;
  return errorMessage(error)?.includes('Main image is null')
    ? 'Hubo un error con las imágenes que cargaste, por favor, volve a subir las imágenes e intentá de nuevo.'
    : 'No se pudo cargar tu producto. Por favor intenta nuevamente apretando el botón Publicar.';
}

/**
 * Tells the seller that the upload of her product has failed, on whatever page she is by then, and leads her
 * back to the product.
 */
export function PublishingFailure() {
  const { error, key } = useAppSelector(({ sell }) => sell);
  // An error that is already there when this mounts counts as read and opens nothing.
  const [read, setRead] = useState(error);
  const isNews = error !== null && error !== read;
  const close = () => setRead(error);
  const isWaiting = currentRoute()?.name === 'ReviewAndPublish';
  // If the failed upload has key 1 and the draft now has key 2, there is no product to lead back
  // to, so she only gets the message to start again. Below this check `error` can't be null.
  if (isWaiting || !isNews || error.key !== key)
    return (
      <ErrorModal
        visible={isNews}
        onClose={close}
        message={
          isWaiting ? error && whyNot(error) : 'No se pudo cargar tu producto anterior. Empezalo de nuevo.'
        }
      />
    );
  return (
    <DialogModal
      visible
      onClose={close}
      primaryActionText="VER MI PRODUCTO"
      onPrimaryAction={() => {
        close();
        openReview();
      }}
      secondaryActionText="Ahora no"
      onSecondaryAction={close}
    >
      <DialogTitle>Tu producto no se publicó</DialogTitle>
      <DialogMessage>{whyNot(error)}</DialogMessage>
    </DialogModal>
  );
}
