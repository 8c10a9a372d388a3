import { useEffect, useRef } from 'react';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { isSignedIn } from '~/state/auth/selectors';
import { getBrands, getFeaturedBrands } from '~/state/brand/creators';
import { retrieveCategories } from '~/state/category/creators';
import { getWelcomeBuyerCampaign, getWelcomeSellerCampaign } from '~/state/checkout/purchaseCreators';
import type { HomeState } from '~/state/home/slice';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';

/** Loads data for many pages of the app: brands, categories and gifts, and a member's own data and cart. */
const loadReferenceData = (): AppThunk => (dispatch, getState) => {
  const { auth } = getState();
  const forAll = [
    getFeaturedBrands(),
    getBrands(),
    retrieveCategories(),
    getWelcomeBuyerCampaign(),
    getWelcomeSellerCampaign(),
  ];
  const own =
    isSignedIn({ auth }) && auth.user !== null ? [userDetails(), callStatsPrivate(), getUserCart()] : [];
  for (const load of [...forAll, ...own]) void dispatch(load);
};

/** How long to wait for the rows of the home page, in milliseconds. */
const PATIENCE = 3000;

/**
 * Loads the data that other pages need. The home page itself doesn't, so its rows come first: the data is requested
 * when they have arrived or failed, or take too long.
 */
export function useReferenceData(page: HomeState['page']): void {
  const dispatch = useAppDispatch();
  const visitor = useAppSelector(({ home }) => home.visitor);
  const isAsked = useRef(false);
  useEffect(() => {
    const load = () => {
      isAsked.current = true;
      dispatch(loadReferenceData());
    };
    if (page !== 'loading') {
      if (!isAsked.current) load();
      return;
    }
    isAsked.current = false;
    const late = setTimeout(load, PATIENCE);
    return () => clearTimeout(late);
  }, [page, visitor, dispatch]);
}
