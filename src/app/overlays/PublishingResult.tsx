import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { unsureText } from '~/base/errorTexts';
import { productTitle } from '~/base/labels/products';
import { openPublishing } from '~/features/selling/shared/openPublishing';
import { currentRoute, navigate } from '~/navigation/navigation';
import { errorMessage } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { FailedUpload, SellDraft, UploadEnd } from '~/state/sell/state';
import type { AppState } from '~/state/store';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

const isAtReview = () => currentRoute()?.name === 'ReviewAndPublish';

/**
 * Tells the seller how each upload has ended, one after the other, on whatever page she is by then. If she has waited
 * for it, `Finalize` tells her of a success instead.
 */
export function PublishingResult() {
  const { getState, subscribe } = useStore<AppState>();
  const [ends, setEnds] = useState<UploadEnd[]>([]);
  useEffect(() => {
    let last = getState().sell.lastEnd;
    return subscribe(() => {
      const { lastEnd: end, images } = getState().sell;
      if (end === last) return;
      last = end;
      // She has signed out.
      if (!end) return setEnds([]);
      const opensFinalize = !end.error && !images.length && isAtReview();
      if (!opensFinalize || end.lacksChanges) setEnds((others) => [...others, end]);
    });
  }, [getState, subscribe]);

  const [end] = ends;
  return end && <Result key={end.sent.key} end={end} onClose={() => setEnds(([, ...others]) => others)} />;
}

const nameOf = ({ selectedSubSubCategory: kind, brand }: SellDraft) =>
  `"${productTitle(kind!.singular, brand?.name)}"`;

function whyNot(error: FailedUpload): string {
  if (error.unsure) return unsureText;
  return errorMessage(error)?.includes('Main image is null')
    ? 'Hubo un error con las imágenes que cargaste, por favor, volve a subir las imágenes e intentá de nuevo.'
    : 'No se pudo cargar tu producto. Por favor intenta nuevamente apretando el botón Publicar.';
}

function Result({ end, onClose }: { end: UploadEnd; onClose: () => void }) {
  const { sent, error, lacksChanges } = end;
  const dispatch = useAppDispatch();
  const { key, images } = useAppSelector(({ sell }) => sell);
  // The dialog stays the same if another upload ends while she reads it.
  const [isOpen] = useState(key === sent.key);
  const [hasOther] = useState(!isOpen && images.length > 0);
  const [isHere] = useState(() => isOpen && isAtReview());
  const name = nameOf(sent);

  if (!error)
    return (
      <InfoModal
        visible
        onClose={onClose}
        title="Recibimos tu producto!"
        message={
          lacksChanges
            ? `${name} llegó sin tus últimos cambios. Hacelos en Mis productos.`
            : `Vas a ver ${name} en Mis productos.`
        }
      />
    );
  if (isHere) return <ErrorModal visible onClose={onClose} message={whyNot(error)} />;
  const title = error.unsure ? `No sabemos si ${name} se publicó` : `${name} no se publicó`;
  if (hasOther)
    return (
      <ErrorModal
        visible
        onClose={onClose}
        title={title}
        message="Cuando termines este producto, lo vas a encontrar en Vender."
      />
    );
  return (
    <DialogModal
      visible
      onClose={onClose}
      primaryActionText="VER MI PRODUCTO"
      onPrimaryAction={() => {
        onClose();
        if (isOpen) navigate('ReviewAndPublish');
        else dispatch(openPublishing(sent.key));
      }}
      secondaryActionText="Ahora no"
      onSecondaryAction={onClose}
    >
      <DialogTitle>{title}</DialogTitle>
      <DialogMessage>
        {whyNot(error)}
        {!isOpen && ' Si ahora no podés, te espera en Vender.'}
      </DialogMessage>
    </DialogModal>
  );
}
