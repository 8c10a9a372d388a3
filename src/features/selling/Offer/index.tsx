import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { hasPendingOffer } from '~/base/offers';
import { useParams } from '~/navigation/useParams';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { acceptOffer, counterOffer, rejectOffer } from '~/state/profile/offerCreators';
import type { AppStore } from '~/state/store';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { AnswerDialog, type OfferAnswer } from './AnswerDialog';
import { OfferSummary } from './OfferSummary';

/** Shows a buyer's offer, which the seller can accept, reject or answer with a counteroffer. */
export default function Offer() {
  useHeader({ title: 'Oferta' });
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const { data: product } = useParams<'Offer'>();
  const offer = product?.offers[0];
  const [answer, choose] = useState<OfferAnswer>();
  const [isSending, setSending] = useState(false);
  if (!product || !offer) return null;
  /** Whether the offer still waits for an answer, according to the lists of "Mis Productos". */
  const isWaiting = () => {
    const { saleProducts, sellingProducts } = getState().profile;
    const rows = [...saleProducts.products, ...sellingProducts.products];
    return rows.some((row) => row.id === product.id && hasPendingOffer(row));
  };

  const send = async (value: number) => {
    const { id } = product;
    choose(undefined);
    setSending(true);
    await dispatch(
      answer === 'counter'
        ? counterOffer(id, { value })
        : answer === 'accept'
          ? acceptOffer(id)
          : rejectOffer(id),
    );
    setSending(false);
    void dispatch(getProductsTotal());
    // If the request has failed, the app itself shows the error. The page still closes if the offer is gone by now.
    if (!isWaiting() && navigation.isFocused()) navigation.goBack();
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
    </ScreenSafeArea>
  );
}
