/*
 * Combines the cases of the search, the closets, the cart and the account into the user slice. The
 * groups defined here give their reducers in `cases`, and in `flags` the requests behind each
 * loading flag. Their reducers only store what the actions carry.
 */
import { latestOf, sliceOf, type SliceCases } from '../core/sliceOf';
import { closets, search } from './closetCases';
import * as f from './families';
import { initialUser, type UserState } from './state';

/** The signed-in user's cart, and the carriers of its sellers. */
const cart: SliceCases<UserState> = {
  cases: (on) => {
    // Each of these responses brings the whole cart, so it replaces the old one and nothing is
    // merged.
    for (const { done } of [f.getUserCart, f.deleteProductCart, f.cleanShoppingCart]) {
      on.addCase(done, (state, { payload }) => {
        state.cart = payload.cart;
      });
    }
    // An action without a product id sets the field back to null, so that it doesn't go on naming
    // an earlier product.
    on.addCase(f.addProductCart.done, (state, { productId = null }) => {
      state.productId = productId;
    });
    on.addCase(f.getMultiCarriers.done, (state, { sellersCarriers }) => {
      state.sellersCarriers = sellersCarriers;
    });
  },
  flags: {
    loadingCart: [f.getUserCart],
    loading: [
      f.addProductCart,
      f.deleteProductCart,
      f.cleanShoppingCart,
      f.getMultiCarriers,
      f.checkUserBlocked,
    ],
  },
};

/** The signed-in user's tickets and tax id. */
const account: SliceCases<UserState> = {
  cases: (on) => {
    on.addCase(f.getTickets.done, (state, { payload }) => {
      state.tickets = payload;
    });
    on.addCase(f.getUserAfipInfo.done, (state, { afipInfo }) => {
      state.afipInfo = afipInfo;
    });
    on.addCase(f.tagCreation, (state, { payload }) => {
      state.allowTagCreation = payload.value;
    });
  },
  flags: { loading: [f.getTickets, f.updatePersonId, f.getUserAfipInfo] },
};

/** Other users' closets, and the signed-in user's cart and account. */
export const userSlice = sliceOf(initialUser, [search, closets, cart, account, latestOf(f)]);
