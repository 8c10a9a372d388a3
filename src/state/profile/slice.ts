import { createReducer } from '@reduxjs/toolkit';
import { track } from '../core/track';
import { changeMassiveProductSku } from '../product/families';
import { failureCases } from './failureCases';
import * as f from './families';
import { listingCases } from './listingCases';
import * as l from './listingFamilies';
import { socialCases } from './socialCases';
import { initialProfile } from './state';

const steps = (...families: object[]): { type: string }[] => families.flatMap((one) => Object.values(one));

/** Whom the signed-in user follows, what she likes, and what she sells. */
export const profileSlice = createReducer(initialProfile, (on) => {
  socialCases(on);
  listingCases(on);
  on.addCase(f.cleanProfileStatus, (state) => {
    state.status = null;
  });
  failureCases(on);
  track(
    on,
    {
      loading: [
        f.getFollowed,
        f.getFollowers,
        f.getAllFollowed,
        f.addToFavourites,
        f.removeFromFavourites,
        f.getMyOffers,
      ],
      loadingProducts: [f.getFavouriteProducts, l.getMyProducts, l.getMyOfferProducts],
      favouriteProductsLoading: [f.getFavouriteProductIds],
    },
    [
      ...steps(f.followUser, f.unfollowUser),
      ...steps(l.deleteProduct, l.pauseProduct, l.resumeProduct, l.republishProduct),
      ...steps(l.changePrice, l.changeStock, l.changeMassiveProductPrice),
      ...steps(l.acceptOffer, l.rejectOffer, l.counterOffer),
      changeMassiveProductSku.done,
      l.updateProduct,
    ],
  );
});
