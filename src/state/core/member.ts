import { address } from '~/base/address';
import { callsWith, type Failure } from './client';
import { getToken, getUser, hasEnded, onceSignedIn, session } from './session';

/**
 * Sends a request with the user's token. If the server has ended her session, it waits until she has signed in again,
 * and is sent then. An answer that arrives while the sign-in covers her pages waits too.
 *
 * It isn't sent a third time, nor with another token if it has to be sent with `only` this one. Then it fails, and nobody
 * tells her.
 */
export async function asHer<Answer>(send: () => Promise<Answer>, only?: string): Promise<Answer> {
  const user = getUser();
  const maySend = () => getUser() === user && [undefined, getToken()].includes(only);
  const isRefused = (answer: Promise<Answer>) =>
    answer.then(
      () => false,
      // The pages of an unfinished sign-in tell of their failures themselves.
      ({ status }: Failure) => status === 401 && user !== null && !session.read().signInPending,
    );
  for (let refusals = 0; refusals < 2 && maySend();) {
    const token = getToken();
    const answer = hasEnded() ? undefined : send();
    const isOver = !!answer && (await isRefused(answer));
    if (isOver) {
      refusals += 1;
      if (token === getToken() && !hasEnded()) session.end();
    }
    if (hasEnded() || token !== getToken()) await onceSignedIn();
    if (answer && !isOver) return answer;
  }
  const failure: Failure = { status: 401, data: { message: 'The session has ended' }, user, told: true };
  throw failure;
}

/** Sends requests with the token of the signed-in user. If her session has ended, they wait for her next sign-in. */
export const member = callsWith(getToken, asHer);

/** Like `address`, for paths below "/users/" and the signed-in user's id: member.post(own`/pins`, { pin }). */
export const own = (...path: Parameters<typeof address>): string =>
  address`/users/${getUser()}` + address(...path);
