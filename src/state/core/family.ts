import type { Action } from '@reduxjs/toolkit';
import type { ActionType } from './types';

/** The argument of an action creator. It can be left out if no field is required. */
type Optional<Fields> = object extends Fields ? [fields?: Fields] : [fields: Fields];

/**
 * Makes an action creator. `Fields` are the fields of the action beside its `type`.
 *
 *     const setLogin = action<{ isLoggedIn: boolean }>()('SET_LOGIN');
 *     dispatch(setLogin({ isLoggedIn: true })); // the action is { type: 'SET_LOGIN', isLoggedIn: true }
 *     on.addCase(setLogin, (state, { isLoggedIn }) => ...); // in a slice
 *
 * The empty call is needed because TypeScript infers either all type parameters of a function or none.
 */
export const action =
  <Fields extends object = object>() =>
  <Type extends ActionType>(type: Type) =>
    Object.assign((...[fields]: Optional<Fields>) => ({ ...fields, type }) as Action<Type> & Fields, {
      type,
      match: (other: Action): other is Action<Type> & Fields => other.type === type,
    });

/**
 * Makes the three action creators of a request: `requested` when it starts, then `done` or `errored`. The
 * type parameters are the fields of these actions; only `Done` is usually needed.
 *
 *     const getWater = family<{ water: WaterRecord }>()('GET_WATER_REQUESTED', 'GET_WATER_SUCCESSFULL', ...);
 *     on.addCase(getWater.done, (state, { water }) => ...); // in a slice
 */
export const family =
  <Done extends object = object, Errored extends object = object, Requested extends object = object>() =>
  <R extends ActionType, D extends ActionType, E extends ActionType>(requested: R, done: D, errored: E) => ({
    requested: action<Requested>()(requested),
    done: action<Done>()(done),
    errored: action<Errored>()(errored),
  });
