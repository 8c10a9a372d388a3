/*
 * Requests brands, categories and welcome campaigns for everyone, and for a signed-in member also
 * her details, stats, cart and profile. The requests don't wait for each other, and the thunk
 * returns without waiting for their answers.
 */
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { isSignedIn } from '~/state/auth/selectors';
import { getBrands, getFeaturedBrands, getPopularBrands } from '~/state/brand/creators';
import { retrieveCategories } from '~/state/category/creators';
import { getWelcomeBuyerCampaign, getWelcomeSellerCampaign } from '~/state/checkout/purchaseCreators';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { getUserProfiles } from '~/state/users/creators';

/** What the pages of the shop read: brands, categories, gifts, and the member's own. */
export const loadReferenceData = (): AppThunk => (dispatch, getState) => {
  const { auth } = getState();
  const forAll = [
    getFeaturedBrands(),
    getPopularBrands(),
    getBrands(),
    retrieveCategories(),
    getWelcomeBuyerCampaign(),
    getWelcomeSellerCampaign(),
  ];
  // `getUserProfiles` is given the id, so a null user gets none of these four, even if she counts
  // as signed in.
  const own =
    isSignedIn({ auth }) && auth.user !== null
      ? [userDetails(), callStatsPrivate(), getUserCart(), getUserProfiles(auth.user)]
      : [];
  for (const load of [...forAll, ...own]) void dispatch(load);
};
