import { SIGN_IN, safe } from '../platform/storage';
import { browserTabs } from '../platform/tabs';
import type { AppState } from './slices';

/** The token, and whose it is. */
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
/** What the next start may use: a recovery of the password ends with the app, and so does a closed account. */
export const tokenOf = ({ auth }: AppState) => (auth.signInPending ? null : auth.token);

/** Whether what is kept belongs to this session: in another tab of the browser somebody else may have signed in. */
export const isOurs = async (token: string | null) =>
  !browserTabs.areShared || ((await readSignIn())?.token ?? null) === token;

/** The token is kept in the safe, with the id of the user it belongs to, and nowhere else. */
export async function keepSignIn(now: AppState, before: AppState) {
  const [token, user] = [tokenOf(now), now.auth.user];
  if (token) await safe.write(SIGN_IN, JSON.stringify({ token, user }));
  else if (await isOurs(tokenOf(before))) await safe.drop(SIGN_IN);
}
