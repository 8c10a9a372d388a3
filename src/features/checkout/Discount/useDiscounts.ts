import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { discountRequest } from '~/base/purchase/requests';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { useParams } from '~/navigation/useParams';
import * as creators from '~/state/checkout/discountCreators';
import { discountOutOfStock } from '~/state/checkout/discountFamilies';
import { selectChoice } from '~/state/checkout/selectors';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';

const { getDiscount, findPromotions, getCampaigns, getCoupons, setDiscounts } = creators;

/** The reason why the discount can't be applied. Undefined if the request failed for another reason. */
function reasonOf(last: Outcome): string | undefined {
  if (discountOutOfStock.match(last)) {
    return 'El descuento está agotado o tu carrito no cumple los requisitos minimos para aplicarlo';
  }
  return isRefused(last) ? 'Este descuento no existe' : undefined;
}

/** Loads the discounts that the buyer can use, and applies one. */
export function useDiscounts() {
  const { choiceId } = useParams<'Discount'>();
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const { tell, dialog } = useErrorDialog();
  const whileHere = useWhileHere();
  const [isApplying, setApplying] = useState(false);
  const offers = useAnswer('offers', async () => {
    const lists = await Promise.all([dispatch(getCampaigns(choiceId)), dispatch(getCoupons())]);
    return lists.some(isFailure) ? undefined : lists;
  });

  const apply = async (wanted: Parameters<typeof discountRequest>[0]) => {
    setApplying(true);
    // A discount is calculated from the price after promotions, so these have to be loaded first.
    const isReady = await dispatch(findPromotions(choiceId));
    const choice = selectChoice(getState(), choiceId);
    const request = isReady && dispatch(getDiscount(choiceId, discountRequest(wanted, choice)));
    const last = request && (await whileHere(request));
    setApplying(false);
    if (!last) return;
    if (getDiscount.done.match(last)) navigation.goBack();
    else if (isFailure(last)) tell(last, { message: reasonOf(last) });
    else if (getDiscount.done.match(await request)) {
      // The buyer has left the page and may already be paying without this discount, so she keeps the one before it.
      dispatch(setDiscounts(choiceId, choice.discounts));
    }
  };
  return { offers, apply, isApplying, dialog };
}
