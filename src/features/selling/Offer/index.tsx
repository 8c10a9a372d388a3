import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { hasLiveOffer, hasPendingOffer } from '~/base/offers';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { DROPPED, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { productNow } from '~/state/product/now';
import { acceptOffer, counterOffer, rejectOffer } from '~/state/profile/offerCreators';
import { showToast, type ToastMessage } from '~/state/settings/slice';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { PageNotice } from '~/ui/layout/PageNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { useNetworkBack } from '~/ui/useNetworkBack';
import { AnswerDialog, type OfferAnswer } from './AnswerDialog';
import { OfferSummary } from './OfferSummary';

const anotherOffer: ToastMessage = {
  message: 'Recibiste otra oferta. Fijate antes de responder.',
  type: 'warning',
  // At the top it would cover the offer.
  position: 'bottom',
};

/** Shows a buyer's offer, which the seller can accept, reject or answer with a counteroffer. */
export default function Offer() {
  useHeader({ title: 'Oferta' });
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes, 'Offer'>>();
  const whileHere = useWhileHere();
  const { data: product } = useParams<'Offer'>();
  const [offer] = product.offers;
  const [answer, choose] = useState<OfferAnswer>();
  const [isSending, setSending] = useState(false);
  const error = useErrorDialog();

  /**
   * Shows the best offer as it is now, and resolves to whether it is the one that the seller has seen and can still
   * answer. A buyer may have made a better one since the page was opened, or the response to her own answer was lost.
   */
  const isStillOpen = async () => {
    const now = await dispatch(productNow(product.id));
    const isPending = !!now && hasPendingOffer(now);
    if (isPending && now.offers[0]!.id === offer?.id) return true;
    // Otherwise it was rejected or has lapsed.
    const isThere = isPending || (!!now && hasLiveOffer(now));
    navigation.setParams({ data: isThere ? now : { ...product, offers: [] } });
    if (isPending) dispatch(showToast(anotherOffer));
    return false;
  };
  const refresh = () => isStillOpen().catch(() => undefined);
  useNetworkBack(refresh);

  const answerWith = async (value: number) => {
    const { id } = product;
    const request =
      answer === 'counter'
        ? counterOffer(id, { value })
        : answer === 'accept'
          ? acceptOffer(id)
          : rejectOffer(id);
    const last = await whileHere(dispatch(request));
    void dispatch(getProductsTotal());
    // The app itself shows the error.
    if (isFailure(last)) await refresh();
    else if (last !== DROPPED) navigation.goBack();
  };
  const send = async (value: number) => {
    choose(undefined);
    setSending(true);
    const mayAnswer = await isStillOpen().catch(() => error.tell(undefined));
    if (mayAnswer) await answerWith(value);
    setSending(false);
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
          onConfirm={send}
          onClose={() => choose(undefined)}
        />
      )}
      {error.dialog}
    </ScreenSafeArea>
  );
}
