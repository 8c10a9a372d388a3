import { devToolClient } from '~/platform/devTool';
import { push } from '~/platform/push';
import { retriveItem, storeItem } from '~/platform/storage';
import * as auth from '../auth/accountFamilies';
import { creator } from '../core/request';
import { getToken } from '../core/session';
import type { AppThunk } from '../store';
import { pushTokenService } from './service';

/** Messages for everybody reach every phone, those for guests only where nobody is signed in. */
export const handleTopicPushSubscriptions = (): AppThunk => (_, getState) => {
  devToolClient.debug('push topics');
  push.subscribe('APP_ALL');
  if (getState().auth.isLoggedIn) push.unsubscribe('APP_ANONYMOUS');
  else push.subscribe('APP_ANONYMOUS');
};

/** For whom the messaging service knows this phone: a user, or nobody. Erased with everything else at a sign-out. */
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
 * What is sent to a user goes to a token. Before it serves somebody else the phone gives it up for another, or the last
 * user's messages would still arrive. Without network that fails, and the next start tries again. Answers whether the
 * token changed.
 *
 * One after another: a new token is told of at once, and who signs in then must not give that one up too.
 */
function renewToken(owner: string): Promise<boolean> {
  const next = last.then(() => renew(owner));
  last = next.catch(() => undefined);
  return next;
}

/** Nothing where the service has none for this phone yet. */
const currentToken = () => push.token().catch(() => '');

const registerToken = creator(auth.setPushToken, (pushToken: string) => ({
  call: () => pushTokenService.registerPushToken(pushToken),
  expect: 'any',
  done: () => ({ pushToken }),
}));

/** Messages to the signed-in user reach this phone, which the messaging service knows by this token. */
export const updatePushToken =
  (pushToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isLoggedIn, user } = getState().auth;
    if (!isLoggedIn) return;
    const isOld = await renewToken(String(user));
    if (getState().auth.user !== user) return;
    dispatch(handleTopicPushSubscriptions());
    // Without one the service tells of the next, which leads here again.
    const token = isOld ? await currentToken() : pushToken;
    if (token) await dispatch(registerToken(token));
  };

const dropToken = creator(auth.dropPushToken, (pushToken: string, signIn: string) => ({
  call: () => pushTokenService.dropPushToken(pushToken, signIn),
  expect: 'any',
}));

/** They no longer do. The call is made with her own token, which is gone a moment later. */
export const dropPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  devToolClient.debug('push token dropped');
  dispatch(handleTopicPushSubscriptions());
  const signIn = getToken();
  // After a start without network none is held, but the server may know the phone from an earlier one.
  const pushToken = getState().auth.pushToken ?? (await currentToken());
  const dropped = pushToken && dispatch(dropToken(pushToken, signIn));
  // The topics were those of the old token.
  if (await renewToken(NOBODY)) dispatch(handleTopicPushSubscriptions());
  await dropped;
};

/** Asks the user, where she wasn't asked yet, and registers the phone. A refusal only keeps messages from showing. */
export const requestPushPermissions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { isLoggedIn, user } = getState().auth;
  await renewToken(isLoggedIn ? String(user) : NOBODY);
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
