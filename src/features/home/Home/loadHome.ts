import dayjs from '~/base/dayjs';
import { isSignedIn } from '~/state/auth/selectors';
import { DROPPED } from '~/state/core/ask';
import {
  cleanHomeProducts,
  getBanners,
  getHomeProducts,
  getHomeStructure,
  getMarquees,
  getWater,
  setLastSync,
} from '~/state/home/creators';
import { saveSearchText, saveTab } from '~/state/searches/creators';
import type { AppThunk } from '~/state/store';
import { missingStep } from './missingStep';

/**
 * Loads the home page of a member, or the one for guests if `visitor` is null. The contents of the rows are loaded when
 * they come into view, except for the first row of products, which is requested here to save time.
 */
export const loadHome =
  (visitor: number | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(cleanHomeProducts());
    dispatch(setLastSync(dayjs().format()));
    const structure = dispatch(getHomeStructure(visitor));
    for (const load of [getBanners, getMarquees, getWater]) void dispatch(load());
    if ((await structure) === DROPPED) return;
    const sections = getState().home.homeStructure;
    const first = sections.findIndex(({ type }) => type === 'products');
    if (sections[first]) void dispatch(getHomeProducts(sections[first].source, first));
  };

export const forgetSearch = (): AppThunk => (dispatch) => {
  dispatch(saveSearchText(null));
  dispatch(saveTab('products'));
};

/** Called when the app starts, before the first render. */
export const openHome = (): AppThunk => (dispatch, getState) => {
  dispatch(forgetSearch());
  const { auth } = getState();
  if (!missingStep(auth)) void dispatch(loadHome(isSignedIn({ auth }) ? auth.user : null));
};
