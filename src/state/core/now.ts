import type { Action } from '@reduxjs/toolkit';
import type { AppState, AppThunk } from '../store';
import type { Raw } from './body';
import type { Answer } from './client';
import { isOfSomebodyElse } from './session';

/**
 * Loads a record as it is now and updates it in the store with the action `seen`. For `find` of a deed, which
 * needs the record itself:
 *
 *     export const orderNow = (orderId: number) =>
 *       readNow(() => orderService.getOrderById(orderId), readOrder, (payload) => orderSeen({ payload }));
 *
 * Rejects if the request fails, or if the user has signed out before the response arrives: the store must not
 * get her data again. If a later response has already arrived, the store keeps that one.
 */
export const readNow =
  <Body, Value>(
    call: (state: AppState) => Promise<Answer<Body>>,
    read: (body: Raw<Body>) => Value,
    seen: (value: Value) => Action,
  ): AppThunk<Promise<Value>> =>
  async (dispatch, getState) => {
    const { data, token, isOutdated } = await call(getState());
    if (isOfSomebodyElse(token)) throw new Error('another user is signed in');
    const value = read(data);
    if (!isOutdated) dispatch(seen(value));
    return value;
  };

/**
 * The `call` of a creator that loads the same record as a `readNow`. If a later response has already arrived,
 * the store knows more than this one says, so the record is loaded once more.
 */
export const upToDate =
  <Body>(call: (state: AppState) => Promise<Answer<Body>>) =>
  async (state: AppState): Promise<Answer<Body>> => {
    const answer = await call(state);
    return answer.isOutdated ? call(state) : answer;
  };
