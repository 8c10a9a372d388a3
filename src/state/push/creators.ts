import { devToolClient } from '~/platform/devTool';
import { push } from '~/platform/push';
import { retriveItem, storeItem } from '~/platform/storage';
import * as auth from '../auth/accountFamilies';
import { creator } from '../core/request';
import { getToken } from '../core/session';
import type { AppThunk } from '../store';
import { pushTokenService } from './service';

/** Subscribes the phone to the messages for everybody, and to those for guests if nobody is signed in. */
export const handleTopicPushSubscriptions = (): AppThunk => (_, getState) => {
  devToolClient.debug('push topics');
  push.subscribe('APP_ALL');
  if (getState().auth.isLoggedIn) push.unsubscribe('APP_ANONYMOUS');
  else push.subscribe('APP_ANONYMOUS');
};

/** The storage key for the owner of the push token: a user's id, or "nobody". A sign-out deletes it. */
const OWNER = 'pushOwner';
const NOBODY = 'nobody';

async function renew(owner: string): Promise<boolean> {
  const known = await retriveItem(OWNER);
  if (known === owner) return false;
  try {
    if (known !== NOBODY) await push.giveUpToken();
  } catch (error) {
    devToolClient.debug('push token kept:', error);
    return false;
  }
  await storeItem(OWNER, owner);
  return known !== NOBODY;
}

let last: Promise<unknown> = Promise.resolve();
/**
 * Replaces the push token if it belongs to somebody else than `owner`, because the last user's messages would
 * still be sent to it. Without network that fails, and the next start of the app tries again. Resolves to
 * whether the token has changed.
 *
 * The calls run one after another. Otherwise a user who signs in while the token is being replaced would
 * replace the new one too.
 */
function renewToken(owner: string): Promise<boolean> {
  const next = last.then(() => renew(owner));
  last = next.catch(() => undefined);
  return next;
}

/** Empty if the push service has given this phone no token yet. */
const currentToken = () => push.token().catch(() => '');

const registerToken = creator(auth.setPushToken, (pushToken: string) => ({
  call: () => pushTokenService.registerPushToken(pushToken),
  expect: 'any',
  done: () => ({ pushToken }),
}));

/** Sends the push token to the server, so that the signed-in user gets her messages on this phone. */
export const updatePushToken =
  (pushToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isLoggedIn, user } = getState().auth;
    if (!isLoggedIn) return;
    const isOld = await renewToken(String(user));
    if (getState().auth.user !== user) return;
    dispatch(handleTopicPushSubscriptions());
    // If there is no new token yet, the push service reports it later, which calls this function again.
    const token = isOld ? await currentToken() : pushToken;
    if (token) await dispatch(registerToken(token));
  };

const dropToken = creator(auth.dropPushToken, (pushToken: string, signIn: string) => ({
  call: () => pushTokenService.dropPushToken(pushToken, signIn),
  expect: 'any',
}));

/**
 * Called at a sign-out: the server no longer sends the user's messages to this phone. The request needs her
 * sign-in token. That is read first, because it is deleted from the store a moment later.
 */
export const dropPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  devToolClient.debug('push token dropped');
  dispatch(handleTopicPushSubscriptions());
  const signIn = getToken();
  const { user } = getState().auth;
  // After a start without network the store has no push token, but the server may still have an earlier one.
  const pushToken = getState().auth.pushToken ?? (await currentToken());
  const dropped = pushToken && dispatch(dropToken(pushToken, signIn));
  // If somebody else has signed in at once, the token is replaced for her.
  const next = getState().auth.user;
  // The subscriptions belonged to the old token.
  if ((next === null || next === user) && (await renewToken(NOBODY)))
    dispatch(handleTopicPushSubscriptions());
  await dropped;
};

/**
 * Asks the user for permission to show messages, if the app doesn't have it. Resolves to false if the system
 * can't ask her.
 */
async function askToShow(): Promise<boolean> {
  devToolClient.debug('push permission');
  try {
    if (!(await push.permitted())) await push.askPermission();
    return true;
  } catch (error) {
    devToolClient.debug('push permission:', error);
    return false;
  }
}

/**
 * Asks for that permission and registers the phone. If she refuses, the phone is registered all the same, but
 * the system shows no messages.
 */
export const requestPushPermissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // First of all, because the next step may wait for the network.
  const wasAsked = await askToShow();
  const { isLoggedIn, user } = getState().auth;
  await renewToken(isLoggedIn ? String(user) : NOBODY);
  dispatch(handleTopicPushSubscriptions());
  const token = wasAsked && (await currentToken());
  if (token) await dispatch(updatePushToken(token));
};
