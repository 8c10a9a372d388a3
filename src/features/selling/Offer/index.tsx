import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { hasPendingOffer } from '~/base/offers';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { productNow } from '~/state/product/now';
import { acceptOffer, counterOffer, rejectOffer } from '~/state/profile/offerCreators';
import { showToast, type ToastMessage } from '~/state/settings/slice';
import type { AppStore } from '~/state/store';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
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
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation<NavigationProp<Routes, 'Offer'>>();
  const { data: product } = useParams<'Offer'>();
  const offer = product.offers[0];
  const [answer, choose] = useState<OfferAnswer>();
  const [isSending, setSending] = useState(false);
  const error = useErrorDialog();
  if (!offer) return null;
  /** Whether the offer still waits for an answer, according to the lists of "Mis Productos". */
  const isWaiting = () => {
    const { saleProducts, sellingProducts } = getState().profile;
    const rows = [...saleProducts.products, ...sellingProducts.products];
    return rows.some((row) => row.id === product.id && hasPendingOffer(row));
  };

  /**
   * Whether the seller has seen the offer that she would answer. An answer goes to the best offer, and a buyer may have
   * made a better one since the page was opened: then that one is shown.
   */
  const hasSeenBest = async () => {
    const now = await dispatch(productNow(product.id));
    if (!now || !hasPendingOffer(now) || now.offers[0]!.id === offer.id) return true;
    navigation.setParams({ data: now });
    dispatch(showToast(anotherOffer));
    return false;
  };

  const answerWith = async (value: number) => {
    const { id } = product;
    await dispatch(
      answer === 'counter'
        ? counterOffer(id, { value })
        : answer === 'accept'
          ? acceptOffer(id)
          : rejectOffer(id),
    );
    void dispatch(getProductsTotal());
    // If the request has failed, the app itself shows the error. The page still closes if the offer is gone by now.
    if (!isWaiting() && navigation.isFocused()) navigation.goBack();
  };
  const send = async (value: number) => {
    choose(undefined);
    setSending(true);
    const mayAnswer = await hasSeenBest().catch(() => error.tell(undefined));
    if (mayAnswer) await answerWith(value);
    setSending(false);
  };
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
