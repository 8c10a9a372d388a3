import { useEffect } from 'react';
import { freeShippingGoal } from '~/base/purchase/freeShipping';
import { summaryAmounts } from '~/base/purchase/totals';
import { getFreeShippingCampaigns } from '~/state/checkout/purchaseCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { FreeShippingNotice } from '../shared/FreeShippingNotice';
import { useChoice } from '../shared/useChoice';
import { WelcomeNotice } from '../shared/WelcomeNotice';

/**
 * The cart's reminders of the discounts that the buyer can apply, for a purchase that didn't begin in the cart. They
 * disappear when she has applied one.
 */
export function WaitingDiscounts() {
  const dispatch = useAppDispatch();
  const choice = useChoice();
  const campaigns = useAppSelector(({ checkout }) => checkout.freeShippingCampaigns);
  useEffect(() => void dispatch(getFreeShippingCampaigns()), [dispatch]);

  const { products, shipping, discount } = summaryAmounts(choice);
  if (discount) return null;
  const card = { products: choice.completeProducts, isVip: false, cardTotal: products };
  // All that she has reached: each applies only if the parcel goes to its destination.
  const reached = shipping > 0 && freeShippingGoal(card, campaigns)?.reached.join(' y ');
  return (
    <>
      {!!reached && <FreeShippingNotice where={reached} />}
      <WelcomeNotice subTotal={products} />
    </>
  );
}
