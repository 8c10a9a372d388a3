import type { Action } from '@reduxjs/toolkit';
import type { AppState, AppThunk } from '../store';
import type { Raw } from './body';
import type { Answer } from './client';
import { isOfSomebodyElse } from './session';

/**
 * The `call` of a creator that loads a record which also a `readNow` loads. If the response to a later request has
 * already arrived, the store knows more than this one says, so the record is loaded once more.
 */
export const upToDate =
  <Body>(call: (state: AppState) => Promise<Answer<Body>>) =>
  async (state: AppState): Promise<Answer<Body>> => {
    const answer = await call(state);
    // After a sign-out nobody wants the record any more.
    return answer.isOutdated && !isOfSomebodyElse(answer.user) ? upToDate(call)(state) : answer;
  };

/**
 * Loads a record as it is now and updates it in the store with the action `seen`. For `find` of a deed, which
 * needs the record itself:
 *
 *     export const orderNow = (orderId: number) =>
 *       readNow(() => orderService.getOrderById(orderId), readOrder, (payload) => orderSeen({ payload }));
 *
 * Rejects if the request fails, or if the user has signed out before the response arrives: the store must not
 * get her data again.
 */
export const readNow =
  <Body, Value>(
    call: (state: AppState) => Promise<Answer<Body>>,
    read: (body: Raw<Body>) => Value,
    seen: (value: Value) => Action,
  ): AppThunk<Promise<Value>> =>
  async (dispatch, getState) => {
    const { data, user } = await upToDate(call)(getState());
    if (isOfSomebodyElse(user)) throw new Error('another user is signed in');
    const value = read(data);
    dispatch(seen(value));
    return value;
  };
