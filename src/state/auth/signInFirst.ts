import { openOver } from '~/navigation/navigation';
import type { AppThunk } from '../store';
import { setLastRoute } from './accountFamilies';

interface NextPage {
  route: string;
  params?: object;
  /** The page opens only for this user. */
  user?: number | null;
}

/**
 * Sends a guest to the sign-in, and remembers the page that opens after it. `returnToLastRoute` opens that page. It is
 * forgotten if she leaves the sign-in pages.
 */
export const signInFirst =
  ({ route, params = {}, user }: NextPage): AppThunk =>
  (dispatch) => {
    dispatch(setLastRoute({ payload: { route, params, user } }));
    openOver('Auth', { screen: 'LoginOrRegister' });
  };
