/*
 * Lets a buyer offer a lower price. A press passes through the auth guard first, and then either
 * opens the dialog or, if the seller has a promotion, explains why no offer is possible. useOffer
 * holds the state of the dialog and sends the amount.
 */
import { useState } from 'react';
import { promotionOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import { useAppSelector } from '~/state/hooks';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { TalkButton } from '../TalkButton';
import { MakeOfferModal } from './MakeOfferModal';
import { useOffer } from './useOffer';

export function MakeOfferButton({ product }: { product: ProductRecord }) {
  const { validateWithCallback } = useAuthGuard();
  const viewer = useAppSelector(({ auth }) => auth.user);
  const { state, errorMessage, open, close, send } = useOffer(product);
  const [isRefused, setRefused] = useState(false);
  // An offer of the viewer counts whatever its status is, and disables the button. Without a list
  // of offers it stays enabled.
  const hasOffered = product.offers?.some(({ user }) => user.id === viewer);

  // The promotion is looked up inside the callback, at the time of the press, and not while
  // rendering.
  return (
    <>
      <TalkButton
        text={hasOffered ? 'Ofertaste' : 'Ofertar'}
        disabled={hasOffered}
        onPress={() => validateWithCallback(() => (promotionOf(product.user) ? setRefused(true) : open()))}
        icon="martillo"
      />
      <MakeOfferModal
        state={state}
        product={product}
        onOffer={send}
        onClose={close}
        errorMessage={errorMessage}
      />
      <ErrorModal
        visible={isRefused}
        onClose={() => setRefused(false)}
        title="Ups :("
        message="El producto está en promo por lo que no podés ofertar por el momento"
      />
    </>
  );
}
