import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useParams } from '~/navigation/useParams';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { acceptOffer, counterOffer, rejectOffer } from '~/state/profile/ownProductCreators';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { AnswerDialog, type Answer } from './AnswerDialog';
import { OfferSummary } from './OfferSummary';

/** What a buyer offers for a product, for its seller to answer. */
export default function Offer() {
  useHeader({ title: 'Oferta' });
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { data: product } = useParams<'Offer'>();
  const offer = product?.offers[0];
  const [answer, choose] = useState<Answer>();
  const [isSending, setSending] = useState(false);
  const { show, dialog } = useErrorDialog();
  if (!product || !offer) return null;

  const send = async (value: number) => {
    const { id } = product;
    choose(undefined);
    setSending(true);
    const last = await dispatch(
      answer === 'counter'
        ? counterOffer(id, { value })
        : answer === 'accept'
          ? acceptOffer(id)
          : rejectOffer(id),
    );
    setSending(false);
    if (isFailure(last)) {
      // The app itself tells why a counter-offer was refused.
      if (answer !== 'counter') show();
      return;
    }
    void dispatch(getProductsTotal());
    if (navigation.isFocused()) navigation.goBack();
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
      {dialog}
    </ScreenSafeArea>
  );
}
