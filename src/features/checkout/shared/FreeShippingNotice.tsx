import { freeShippingTexts } from '~/base/purchase/freeShipping';
import { CartPromotionBanner } from './CartPromotionBanner';

/** Reminds the buyer to apply the campaign whose minimum she has reached. `where` is the destination that it pays. */
export const FreeShippingNotice = ({ where }: { where: string }) => (
  <CartPromotionBanner
    message={freeShippingTexts.reached(where)}
    boldText={freeShippingTexts.howToApply}
    icon={false}
    yellow={false}
  />
);
