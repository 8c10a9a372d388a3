import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { productTitle } from '~/base/labels/products';
import { terms } from '~/base/terms';
import { openPublishing } from '~/features/selling/shared/openPublishing';
import { currentRoute } from '~/navigation/navigation';
import { placesOf } from '~/navigation/places';
import { useInView } from '~/platform/inView';
import { errorMessage } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { SellDraft, UploadNews } from '~/state/sell/state';
import { lookAgain } from '~/state/sell/uploads';
import { showNews } from '~/state/settings/slice';
import type { AppStore } from '~/state/store';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { InfoModal } from '~/ui/dialogs/InfoModal';

const isAtReview = () => currentRoute()?.name === 'ReviewAndPublish';

const nameOf = ({ selectedSubSubCategory: kind, brand }: SellDraft) =>
  `"${productTitle(kind!.singular, brand?.name)}"`;

/**
 * Tells the seller how each upload has ended, one after the other, on whatever page she is by then. If she has waited
 * for it, `Finalize` tells her of a success instead.
 */
export default function PublishingResult() {
  const { dispatch, getState, subscribe } = useStore() as AppStore;
  const [ends, setEnds] = useState<UploadNews[]>([]);
  useEffect(() => {
    // This is loaded when the first upload begins, which may have ended by now.
    let last: UploadNews | null = null;
    const hear = () => {
      const { news, images, key } = getState().sell;
      if (news === last) return;
      last = news;
      // She has signed out.
      if (!news) return setEnds([]);
      const { sent, state, lacksChanges } = news;
      if (state === 'unknown') {
        // The review says it itself.
        if (key === sent.key && isAtReview()) return;
        // Short, because a toast has room for two lines.
        return void dispatch(showNews('No sabemos si tu producto llegó. Nos fijamos y te avisamos.'));
      }
      const opensFinalize = !state && !images.length && isAtReview();
      if (!opensFinalize || lacksChanges) setEnds((others) => [...others, news]);
    };
    hear();
    return subscribe(hear);
  }, [dispatch, getState, subscribe]);
  useUnknown();

  const [end] = ends;
  return end && <Result key={end.sent.key} end={end} onClose={() => setEnds(([, ...others]) => others)} />;
}

/** The time between two looks at an upload whose outcome isn't known, in milliseconds. */
const PAUSE = 15_000;

/** Looks again and again what became of uploads whose response was lost. */
function useUnknown() {
  const { dispatch, getState } = useStore() as AppStore;
  const isAny = useAppSelector(({ sell }) => sell.uploads.some(({ state }) => state === 'unknown'));
  const isInView = useInView();
  useEffect(() => {
    if (!isAny || !isInView) return;
    const timer = setInterval(() => {
      for (const { state, draft } of getState().sell.uploads)
        if (state === 'unknown') void dispatch(lookAgain(draft.key));
    }, PAUSE);
    return () => clearInterval(timer);
  }, [isAny, isInView, dispatch, getState]);
}

const whyNot = ({ error }: UploadNews) =>
  errorMessage(error ?? {})?.includes('Main image is null')
    ? 'Hubo un error con las imágenes que cargaste, por favor, volve a subir las imágenes e intentá de nuevo.'
    : 'No se pudo cargar tu producto. Por favor intenta nuevamente apretando el botón Publicar.';

/** What she reads of a product that was published. A product that waits for its approval can't be changed. */
function whereItIs({ sent, product, lacksChanges }: UploadNews) {
  const name = nameOf(sent);
  if (!lacksChanges) return `Vas a ver ${name} en Mis productos.`;
  return product?.status === 'STATUS_LIVE'
    ? `${name} se publicó sin tus últimos cambios. Podés hacerlos ahora en Mis productos.`
    : `${name} llegó sin tus últimos cambios. Vas a poder hacerlos en Mis productos cuando lo aprobemos, en las siguientes ${terms.hoursToApprove} hrs hábiles.`;
}

function Result({ end, onClose }: { end: UploadNews; onClose: () => void }) {
  const { sent, state } = end;
  const dispatch = useAppDispatch();
  const { key, images } = useAppSelector(({ sell }) => sell);
  // The dialog stays the same if another upload ends while she reads it.
  const [isOpen] = useState(key === sent.key);
  const [hasOther] = useState(!isOpen && images.length > 0);
  const [isHere] = useState(() => isOpen && placesOf(currentRoute()?.name ?? '').includes('publishing'));

  if (!state)
    return <InfoModal visible onClose={onClose} title="Recibimos tu producto!" message={whereItIs(end)} />;
  if (isHere) return <ErrorModal visible onClose={onClose} message={whyNot(end)} />;
  const title = `${nameOf(sent)} no se publicó`;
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
    <ConfirmModal
      visible
      title={title}
      message={`${whyNot(end)} Si ahora no podés, te espera en Vender.`}
      confirmText="VER MI PRODUCTO"
      cancelText="Ahora no"
      onConfirm={() => {
        onClose();
        dispatch(openPublishing(sent.key));
      }}
      onCancel={onClose}
    />
  );
}
