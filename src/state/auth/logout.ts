import { startAfresh } from '~/navigation/closing';
import { singGoogleOut } from '../push/googleSignIn';
import { dropPushToken, handleTopicPushSubscriptions } from '../push/creators';
import type { AppThunk } from '../store';
import { logoutDone, logoutRequested } from './signInFamilies';

/** Signs out at once, without waiting for the server, and closes all pages except those of the sign-in. */
export const logout = (): AppThunk => (dispatch) => {
  // First, because the steps of publishing save what has been typed when they close.
  startAfresh();
  void dispatch(dropPushToken());
  dispatch(logoutRequested());
  dispatch(handleTopicPushSubscriptions());
  dispatch(logoutDone());
  singGoogleOut().catch(() => undefined);
};
