import type { Action } from '@reduxjs/toolkit';
import type { ActionType } from './types';

/** Nothing has to be given where no field is needed. */
type Optional<Fields> = object extends Fields ? [fields?: Fields] : [fields: Fields];

/** Makes actions of one type that carry these fields beside it. A slice reacts to it as to its type. */
export const action =
  <Fields extends object = object>() =>
  <Type extends ActionType>(type: Type) =>
    Object.assign((...[fields]: Optional<Fields>) => ({ ...fields, type }) as Action<Type> & Fields, {
      type,
      match: (other: Action): other is Action<Type> & Fields => other.type === type,
    });

/** The three types of a request, with the fields that go with success, failure and start. */
export const family =
  <Done extends object = object, Errored extends object = object, Requested extends object = object>() =>
  <R extends ActionType, D extends ActionType, E extends ActionType>(requested: R, done: D, errored: E) => ({
    requested: action<Requested>()(requested),
    done: action<Done>()(done),
    errored: action<Errored>()(errored),
  });
