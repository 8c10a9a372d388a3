import { userExist } from '~/state/auth/signInCreators';
import type { Outcome } from '~/state/core/ask';
import type { AppThunk } from '~/state/store';

/** Asks the server whether an account has this e-mail or nickname. */
export const lookUp =
  (identifier: string): AppThunk<Promise<{ answer: 'free' | 'taken' | 'unanswered'; last: Outcome }>> =>
  async (dispatch) => {
    const last = await dispatch(userExist(identifier));
    const isTaken = last.meta?.status === 409;
    return { answer: userExist.done.match(last) ? 'free' : isTaken ? 'taken' : 'unanswered', last };
  };
