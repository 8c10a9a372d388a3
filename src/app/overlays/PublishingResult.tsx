import { useState } from 'react';
import { unsureText } from '~/base/errorTexts';
import { openPublishing } from '~/features/selling/shared/openPublishing';
import { currentRoute, navigate } from '~/navigation/navigation';
import { errorMessage } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { FailedUpload } from '~/state/sell/state';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

const earlierFailed =
  'No se pudo cargar tu producto anterior. Cuando termines este, lo vas a encontrar en Vender.';

function whyNot(error: FailedUpload): string {
  if (error.unsure) return unsureText;
  return errorMessage(error)?.includes('Main image is null')
    ? 'Hubo un error con las imágenes que cargaste, por favor, volve a subir las imágenes e intentá de nuevo.'
    : 'No se pudo cargar tu producto. Por favor intenta nuevamente apretando el botón Publicar.';
}

/**
 * Tells the seller how the upload of her product has ended, on whatever page she is by then. After a failure it leads
 * her back to the product. If she has waited for the upload, `Finalize` tells her of a success instead.
 */
export function PublishingResult() {
  const dispatch = useAppDispatch();
  const { lastEnd: end, key, images } = useAppSelector(({ sell }) => sell);
  const [news, setNews] = useState({ end, isOther: false, hasWaited: false, isRead: true });
  if (news.end !== end) {
    // She is publishing the next product already.
    const isOther = images.length > 0 && end?.key !== key;
    const hasWaited = !isOther && currentRoute()?.name === 'ReviewAndPublish';
    setNews({ end, isOther, hasWaited, isRead: hasWaited && !end?.error && !end?.lacksChanges });
  }
  if (!end || news.isRead) return null;

  const close = () => setNews({ ...news, isRead: true });
  const { isOther, hasWaited } = news;
  const { error, lacksChanges } = end;
  if (!error)
    return (
      <InfoModal
        visible
        onClose={close}
        title={`Recibimos tu producto${isOther ? ' anterior' : ''}!`}
        message={
          lacksChanges
            ? 'Llegó sin tus últimos cambios. Hacelos en Mis productos.'
            : 'Lo vas a ver en Mis productos.'
        }
      />
    );
  if (isOther || hasWaited)
    return <ErrorModal visible onClose={close} message={isOther ? earlierFailed : whyNot(error)} />;
  return (
    <DialogModal
      visible
      onClose={close}
      primaryActionText="VER MI PRODUCTO"
      onPrimaryAction={() => {
        close();
        if (end.key === key) navigate('ReviewAndPublish');
        else dispatch(openPublishing());
      }}
      secondaryActionText="Ahora no"
      onSecondaryAction={close}
    >
      <DialogTitle>Tu producto no se publicó</DialogTitle>
      <DialogMessage>{whyNot(error)}</DialogMessage>
    </DialogModal>
  );
}
