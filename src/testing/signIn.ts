import { authService } from '../state/auth/service';
import { record } from '../state/core/body';
import * as auth from '../state/auth/signInFamilies';
import type { AppStore } from '../state/store';
import type { withSandbox } from './sandbox';

/** The username and the password of the sandbox's account with this key. */
export async function accountOf(sandbox: ReturnType<typeof withSandbox>, key: string) {
  const accounts = (await sandbox.control('GET', '/accounts')) as Record<string, string>[];
  const { username = '', password = '' } = accounts.find((account) => account.key === key) ?? {};
  return { username, password };
}

/** Signs in one of the sandbox's accounts without opening the sign-in page. Resolves to its token. */
export async function signIn(
  store: AppStore,
  sandbox: ReturnType<typeof withSandbox>,
  key = 'buyer',
): Promise<string> {
  const { username, password } = await accountOf(sandbox, key);
  const { token, data } = record((await authService.login(username, password)).data);
  const { id: user, firstName: firstname, lastName: surname, roles, phoneVerified, emailVerified } = data;
  store.dispatch(
    auth.login.done({ token, user, username, firstname, surname, roles, phoneVerified, emailVerified }),
  );
  return token;
}
