import { createReducer, type Action, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

interface Step {
  type: string;
}
interface Family {
  requested?: Step;
  done: Step;
  errored: Step;
}
type Flags<State> = {
  [Flag in keyof State as State[Flag] extends boolean ? Flag : never]?: (Family | Step)[];
};

/** One subject of a slice, in a file of its own where the slice has several. */
export interface SliceCases<State> {
  cases: (on: ActionReducerMapBuilder<State>) => void;
  /** Each flag tells whether one of its requests runs; a step that is listed alone ends one too. */
  flags?: Flags<State>;
}

const stepsOf = (one: Family | Step): Step[] =>
  'type' in one ? [one] : [one.requested ?? [], one.done, one.errored].flat();

/** What each action does to the flags. */
function effectsOf<State>(subjects: SliceCases<State>[]): Map<string, object> {
  const effects = new Map<string, object>();
  for (const { flags = {} } of subjects) {
    for (const [flag, families] of Object.entries<(Family | Step)[] | undefined>(flags)) {
      for (const one of families ?? []) {
        const starts = 'type' in one ? undefined : one.requested;
        for (const step of stepsOf(one))
          effects.set(step.type, { ...effects.get(step.type), [flag]: step === starts });
      }
    }
  }
  return effects;
}

/** A slice of the store. Its subjects don't know each other: several may react to one action, in this order. */
export function sliceOf<State extends object>(initial: State, subjects: SliceCases<State>[]) {
  const effects = effectsOf(subjects);
  const track = createReducer(initial, (on) =>
    on.addMatcher(
      ({ type }: Action) => effects.has(type),
      (state, { type }) => {
        Object.assign(state, effects.get(type));
      },
    ),
  );
  const parts = [...subjects.map(({ cases }) => createReducer(initial, cases)), track];
  return (state: State | undefined, action: Action): State =>
    parts.reduce((held, part) => part(held, action), state ?? initial);
}

/** Keeps in `status` which step of these requests came last. What isn't a request is passed over. */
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
