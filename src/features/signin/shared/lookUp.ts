import { userExist } from '~/state/auth/signInCreators';
import type { AppThunk } from '~/state/store';

/** Asks the server whether an account has this e-mail or nickname. */
export const lookUp =
  (identifier: string): AppThunk<Promise<'free' | 'taken' | 'unanswered'>> =>
  async (dispatch) => {
    const last = await dispatch(userExist(identifier));
    if (userExist.done.match(last)) return 'free';
    return last.meta?.status === 409 ? 'taken' : 'unanswered';
  };
