import { openOver } from '~/navigation/navigation';
import type { AppThunk } from '../store';
import { setLastRoute } from './accountFamilies';

/**
 * Sends a guest to the sign-in, and remembers the page that opens after it. `returnToLastRoute` opens that page. It is
 * forgotten if she leaves the sign-in pages.
 */
export const signInFirst =
  ({ route, params = {} }: { route: string; params?: object }): AppThunk =>
  (dispatch) => {
    dispatch(setLastRoute({ payload: { route, params } }));
    openOver('Auth', { screen: 'LoginOrRegister' });
  };
