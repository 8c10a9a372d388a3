import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { hasLiveOffer, hasPendingOffer } from '~/base/offers';
import { generalFailure, useSending, type FailureTexts } from '~/blocks/sending/useSending';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { isFailure, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { productNow } from '~/state/product/now';
import { acceptOffer, counterOffer, rejectOffer } from '~/state/profile/offerCreators';
import { showToast } from '~/state/settings/slice';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { PageNotice } from '~/ui/layout/PageNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { useNetworkBack } from '~/ui/useNetworkBack';
import { AnswerDialog, type OfferAnswer } from './AnswerDialog';
import { OfferSummary } from './OfferSummary';

const anotherOffer = 'Recibiste otra oferta. Fijate antes de responder.';
const gone = { title: 'Esta oferta ya no está.', isFinal: true };

const requests = {
  reject: { request: rejectOffer, news: 'Rechazaste la oferta' },
  counter: { request: counterOffer, news: 'Enviamos tu contraoferta' },
  accept: { request: acceptOffer, news: 'Aceptaste la oferta' },
};

/** Shows a buyer's offer, which the seller can accept, reject or answer with a counteroffer. */
export default function Offer() {
  useHeader({ title: 'Oferta' });
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes, 'Offer'>>();
  const { data: product } = useParams<'Offer'>();
  const [offer] = product.offers;
  const [answer, choose] = useState<OfferAnswer>();
  const { isSending, send } = useSending(`offer for ${product.id}`);

  /**
   * Shows the best offer as it is now. Returns undefined if it is the one that the seller has seen and can still answer,
   * otherwise why she can't. A buyer may have made a better one since the page was opened, or the response to her own
   * answer was lost.
   */
  const look = async (): Promise<FailureTexts | undefined> => {
    const now = await dispatch(productNow(product.id));
    const isPending = !!now && hasPendingOffer(now);
    if (isPending && now.offers[0]!.id === offer?.id) return undefined;
    // Otherwise it was rejected or has lapsed.
    const isThere = isPending || (!!now && hasLiveOffer(now));
    const show = () => {
      navigation.setParams({ data: isThere ? now : { ...product, offers: [] } });
      // At the top it would cover the offer.
      if (isPending) dispatch(showToast({ message: anotherOffer, type: 'warning', position: 'bottom' }));
    };
    return isPending ? { message: anotherOffer, show } : { ...gone, message: product.title, show };
  };
  const refresh = () =>
    look().then(
      (change) => change?.show?.(change),
      () => undefined,
    );
  useNetworkBack(refresh);

  const confirm = (value: number) => {
    choose(undefined);
    const { request, news } = requests[answer!];
    let change: FailureTexts | undefined;
    const answerNow = async (): Promise<Outcome | Asked<unknown>> => {
      try {
        change = await look();
      } catch {
        return { meta: {} };
      }
      if (change) return { meta: {} };
      const last = await dispatch(request(product.id, { value }));
      void dispatch(getProductsTotal());
      if (isFailure(last)) await refresh();
      return last;
    };
    void send('responder la oferta', answerNow(), {
      onDone: () => navigation.goBack(),
      news,
      failure: (last) => change ?? generalFailure(last),
    });
  };
  if (!offer) {
    return <PageNotice text="Esta oferta ya no está." action="Volver" onPress={() => navigation.goBack()} />;
  }
  return (
    <ScreenSafeArea>
      {isSending ? <Loader /> : <OfferSummary product={product} offer={offer} onAnswer={choose} />}
      {answer && (
        <AnswerDialog
          answer={answer}
          product={product}
          offer={offer}
          onConfirm={confirm}
          onClose={() => choose(undefined)}
        />
      )}
    </ScreenSafeArea>
  );
}
