import { singGoogleOut } from '../push/googleSignIn';
import { dropPushToken, handleTopicPushSubscriptions } from '../push/creators';
import type { AppThunk } from '../store';
import { logoutDone, logoutRequested } from './signInFamilies';

/** Signs out at once, without waiting for the server. The caller has to open the next page. */
export const logout = (): AppThunk => (dispatch) => {
  void dispatch(dropPushToken());
  dispatch(logoutRequested());
  dispatch(handleTopicPushSubscriptions());
  dispatch(logoutDone());
  singGoogleOut().catch(() => undefined);
};
