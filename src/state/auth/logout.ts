import { startAfresh } from '~/navigation/closing';
import { singGoogleOut } from '../push/googleSignIn';
import { dropPushToken, handleTopicPushSubscriptions } from '../push/creators';
import type { AppThunk } from '../store';
import { logoutDone, logoutRequested } from './signInFamilies';

/**
 * Signs out at once, without waiting for the server, and closes all pages except those of the sign-in. `expired`: the id
 * of the member, if the server has ended her session.
 */
export const logout =
  (expired?: number): AppThunk =>
  (dispatch) => {
    // First, because the steps of publishing save what has been typed when they close.
    startAfresh();
    void dispatch(dropPushToken());
    dispatch(logoutRequested());
    dispatch(handleTopicPushSubscriptions());
    dispatch(logoutDone({ expired }));
    singGoogleOut().catch(() => undefined);
  };
