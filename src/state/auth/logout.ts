import { startAfresh } from '~/navigation/navigation';
import { singGoogleOut } from '../push/googleSignIn';
import { dropPushToken, handleTopicPushSubscriptions } from '../push/creators';
import type { AppThunk } from '../store';
import { logoutDone, logoutRequested } from './signInFamilies';

/** Signs out at once, without waiting for the server, and closes all pages except those of the sign-in. */
export const logout = (): AppThunk => (dispatch) => {
  void dispatch(dropPushToken());
  dispatch(logoutRequested());
  dispatch(handleTopicPushSubscriptions());
  dispatch(logoutDone());
  startAfresh();
  singGoogleOut().catch(() => undefined);
};
