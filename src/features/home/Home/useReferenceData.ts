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

/** What the pages of the shop read: brands, categories, gifts, and the member's own. */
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

/** How long it leaves the line to the rows, in milliseconds. */
const PATIENCE = 3000;

/** Nothing on the home page waits for it: it comes once the rows are known, or are too slow, or have failed. */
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
