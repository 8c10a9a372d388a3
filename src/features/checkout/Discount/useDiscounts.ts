import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { discountRequest } from '~/base/purchase/requests';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useTimesTrue } from '~/blocks/useTimesTrue';
import { useWhileInView } from '~/blocks/useWhileInView';
import { useParams } from '~/navigation/useParams';
import { findCampaigns } from '~/state/checkout/campaignValues';
import * as creators from '~/state/checkout/discountCreators';
import { discountOutOfStock } from '~/state/checkout/discountFamilies';
import { selectChoice } from '~/state/checkout/selectors';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { useChoice } from '../shared/useChoice';

const { getDiscount, findPromotions, getCoupons, setDiscounts } = creators;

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
  const whileInView = useWhileInView();
  const [isApplying, setApplying] = useState(false);
  // The summary has usually found them out already.
  const areMissing = useChoice().campaignValues === null;
  const offers = useAnswer(useTimesTrue(areMissing), async () => {
    const coupons = dispatch(getCoupons());
    const areKnown = !areMissing || (await dispatch(findCampaigns(choiceId)));
    return (areKnown && !isFailure(await coupons)) || undefined;
  });

  const apply = async (wanted: Parameters<typeof discountRequest>[0]) => {
    setApplying(true);
    // A discount is calculated from the price after promotions, so these have to be loaded first.
    const isReady = await dispatch(findPromotions(choiceId));
    const choice = selectChoice(getState(), choiceId);
    const request = isReady && dispatch(getDiscount(choiceId, discountRequest(wanted, choice)));
    const last = request && (await whileInView(request));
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
