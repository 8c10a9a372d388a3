import type { Action, ActionReducerMapBuilder } from '@reduxjs/toolkit';

interface Step {
  type: string;
}
interface Types {
  requested?: Step;
  done: Step;
  errored: Step;
}

/**
 * Ends the cases of a slice. `status` then names the last of these steps, and each flag tells whether one of its
 * requests runs; a step that is listed alone ends one too. The steps in `named` leave nothing but their name.
 */
export function track<State extends { status?: string | null }>(
  on: ActionReducerMapBuilder<State>,
  flags: { [Flag in keyof State as State[Flag] extends boolean ? Flag : never]?: (Types | Step)[] },
  named: Step[] = [],
): void {
  const effects = new Map<string, Record<string, boolean>>();
  for (const [flag, families] of Object.entries<(Types | Step)[] | undefined>(flags)) {
    for (const one of families ?? []) {
      const { requested, done, errored }: Types = 'type' in one ? { done: one, errored: one } : one;
      if (requested) effects.set(requested.type, { [flag]: true });
      effects.set(done.type, { [flag]: false });
      effects.set(errored.type, { [flag]: false });
    }
  }
  for (const { type } of named) effects.set(type, {});
  on.addMatcher(
    ({ type }: Action) => effects.has(type),
    (state, { type }) => {
      Object.assign(state, effects.get(type), { status: type });
    },
  );
}
