import { SIGN_IN, safe } from '../platform/storage';
import { browserTabs } from '../platform/tabs';
import type { AppState } from './slices';

/** The token, and the id of its user. */
interface SignIn {
  token: string;
  user: number;
}

export async function readSignIn(): Promise<SignIn | null> {
  const text = await safe.read(SIGN_IN);
  try {
    return JSON.parse(text ?? 'null') as SignIn | null;
  } catch {
    return null;
  }
}
/**
 * The token to be saved. Null while the user recovers her password or has a closed account: after a restart
 * she has to begin again.
 */
export const tokenOf = ({ auth }: AppState) => (auth.signInPending ? null : auth.token);

/** Whether the saved data belongs to this session. In another browser tab somebody else may have signed in. */
export const isOurs = async (token: string | null) =>
  !browserTabs.areShared || ((await readSignIn())?.token ?? null) === token;

/** Saves the token in the encrypted storage, and nowhere else, or deletes it if the user has signed out. */
export async function keepSignIn(now: AppState, before: AppState) {
  const [token, user] = [tokenOf(now), now.auth.user];
  if (token) await safe.write(SIGN_IN, JSON.stringify({ token, user }));
  else if (await isOurs(tokenOf(before))) await safe.drop(SIGN_IN);
}
