import { singGoogleOut } from '../push/googleSignIn';
import { dropPushToken, handleTopicPushSubscriptions } from '../push/creators';
import type { AppThunk } from '../store';
import { logoutDone, logoutRequested } from './signInFamilies';

/** Signs out at once: nothing waits for the server. The callers say which page comes next. */
export const logout = (): AppThunk => (dispatch) => {
  void dispatch(dropPushToken());
  dispatch(logoutRequested());
  dispatch(handleTopicPushSubscriptions());
  dispatch(logoutDone());
  singGoogleOut().catch(() => undefined);
};
