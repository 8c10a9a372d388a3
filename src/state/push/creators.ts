import type { Action } from '@reduxjs/toolkit';
import { devToolClient } from '~/platform/devTool';
import { push } from '~/platform/push';
import * as auth from '../auth/accountFamilies';
import { creator } from '../core/request';
import { getHeaders, type RequestConfig } from '../core/session';
import type { AppThunk } from '../store';
import { pushTokenService } from './service';

/** Messages for everybody reach every phone, those for guests only where nobody is signed in. */
export const handleTopicPushSubscriptions = (): AppThunk => (_, getState) => {
  devToolClient.debug('push topics');
  push.subscribe('APP_ALL');
  if (getState().auth.isLoggedIn) push.unsubscribe('APP_ANONYMOUS');
  else push.subscribe('APP_ANONYMOUS');
};

const registerToken = creator(auth.setPushToken, (pushToken: string) => ({
  call: () => pushTokenService.registerPushToken(pushToken),
  expect: 'any',
  done: () => ({ pushToken }),
}));

/** Messages to the signed-in user reach this phone, which the messaging service knows by this token. */
export const updatePushToken =
  (pushToken: string): AppThunk<Promise<Action>> =>
  async (dispatch, getState) => {
    if (!getState().auth.isLoggedIn) return dispatch(auth.setPushTokenSkipped());
    dispatch(handleTopicPushSubscriptions());
    return dispatch(registerToken(pushToken));
  };

const dropToken = creator(auth.dropPushToken, (signIn: RequestConfig) => ({
  // After a start without network none is held, but the server may know the phone from an earlier one.
  call: async (state) => pushTokenService.dropPushToken(state.auth.pushToken ?? (await push.token()), signIn),
  expect: 'any',
}));

/** They no longer do. The call is made at once, while her own token is still there. */
export const dropPushToken = (): AppThunk<Promise<Action>> => (dispatch) => {
  devToolClient.debug('push token dropped');
  dispatch(handleTopicPushSubscriptions());
  return dispatch(dropToken(getHeaders()));
};

/** Asks the user, where she wasn't asked yet, and registers the phone. A refusal only keeps messages from showing. */
export const requestPushPermissions = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(handleTopicPushSubscriptions());
  devToolClient.debug('push permission');
  try {
    if (!(await push.permitted())) await push.askPermission();
    const token = await push.token();
    if (token) await dispatch(updatePushToken(token));
  } catch (error) {
    devToolClient.debug('push permission:', error);
  }
};
