import { createReducer, type Action, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

interface Step {
  type: string;
}
interface Family {
  requested?: Step;
  done: Step;
  errored: Step;
}
/** The boolean fields of the state, each with its requests. */
type Flags<State> = {
  [Flag in keyof State as State[Flag] extends boolean ? Flag : never]?: (Family | Step)[];
};

/** The cases of a slice, or a part of them: a large slice has several parts, each in a file of its own. */
export interface SliceCases<State> {
  cases: (on: ActionReducerMapBuilder<State>) => void;
  /**
   * Fields that are true while a request runs, so that no cases are needed for them:
   *
   *     flags: { loading: [getUser, saveUser, userBlocked] }
   *
   * `loading` becomes true when `getUser` or `saveUser` is requested, and false when either is done or has
   * failed. `userBlocked` is a single action, not a family: it makes `loading` false too.
   */
  flags?: Flags<State>;
}

const stepsOf = (listed: Family | Step): Step[] =>
  'type' in listed ? [listed] : [listed.requested ?? [], listed.done, listed.errored].flat();

/** For the type of each action the flags that it changes: `LOGIN_REQUESTED` has `{ loading: true }`. */
function flagChangesOf<State>(parts: SliceCases<State>[]): Map<string, object> {
  const changes = new Map<string, object>();
  for (const { flags = {} } of parts) {
    for (const [flag, requests] of Object.entries<(Family | Step)[] | undefined>(flags)) {
      for (const listed of requests ?? []) {
        const start = 'type' in listed ? undefined : listed.requested;
        for (const step of stepsOf(listed))
          changes.set(step.type, { ...changes.get(step.type), [flag]: step === start });
      }
    }
  }
  return changes;
}

/** Makes the reducer of a slice. Each action goes through all parts, in this order, and then changes the flags. */
export function sliceOf<State extends object>(initial: State, parts: SliceCases<State>[]) {
  const flagChanges = flagChangesOf(parts);
  const flagReducer = createReducer(initial, (on) =>
    on.addMatcher(
      ({ type }: Action) => flagChanges.has(type),
      (state, { type }) => {
        Object.assign(state, flagChanges.get(type));
      },
    ),
  );
  const reducers = [...parts.map(({ cases }) => createReducer(initial, cases)), flagReducer];
  return (state: State | undefined, action: Action): State =>
    reducers.reduce((current, reducer) => reducer(current, action), state ?? initial);
}

/**
 * A part that keeps the type of the last action of these requests in `status`. `requests` can be a whole
 * module of families (`import * as f from './families'`): its other exports are ignored.
 */
export const latestOf = <State extends { status?: string | null }>(requests: object): SliceCases<State> => {
  const families = Object.values(requests).filter((one): one is Required<Family> => 'requested' in one);
  const steps = new Set(families.flatMap(stepsOf).map(({ type }) => type));
  return {
    cases: (on) => {
      on.addMatcher(
        ({ type }: Action) => steps.has(type),
        (state, { type }) => {
          state.status = type;
        },
      );
    },
  };
};
