import type { CampaignRecord } from '~/base/records/home';
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface CheckoutState {
  status: string | null;
  productsBySellers: f.SellerCheckoutGroup[];
  /** The seller of each product: one may come several times. */
  allSellers: SellerSummary[];
  /** Whose shipment is chosen apart. The first VIP or celebrity stands for all of them. */
  sellersIds: number[];
  vipId: number | null;
  total: number;
  completeProducts: ProductRecord[];
  welcomeBuyerCampaign: Partial<CampaignRecord>;
  welcomeSellerCampaign: Partial<CampaignRecord>;
  /** The sheet that follows an addition to the cart. */
  cartActionSheetOpen: boolean;
}
const initial: CheckoutState = {
  status: null,
  productsBySellers: [],
  allSellers: [],
  sellersIds: [],
  vipId: null,
  total: 0,
  completeProducts: [],
  welcomeBuyerCampaign: {},
  welcomeSellerCampaign: {},
  cartActionSheetOpen: false,
};

/** The payload takes the place of what the field held. */
const into =
  <Field extends keyof CheckoutState>(field: Field) =>
  (state: CheckoutState, { payload }: { payload: CheckoutState[Field] }) => {
    state[field] = payload;
  };

export const checkoutSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.resetState, () => initial);
      on.addCase(f.setProductsBySeller, into('productsBySellers'));
      on.addCase(f.setAllSellers, into('allSellers'));
      on.addCase(f.setSellersIds, into('sellersIds'));
      on.addCase(f.setTotal, into('total'));
      on.addCase(f.setCompleteProducts, into('completeProducts'));
      on.addCase(f.setVipId, into('vipId'));
      on.addCase(f.getWelcomeBuyerCampaign.done, into('welcomeBuyerCampaign'));
      on.addCase(f.getWelcomeSellerCampaign.done, into('welcomeSellerCampaign'));
      on.addCase(f.toggleCartActionSheet, (state, { open }) => {
        state.cartActionSheetOpen = open;
      });
    },
    named: [f.getWelcomeBuyerCampaign, f.getWelcomeSellerCampaign, f.toggleCartActionSheet],
  },
]);
