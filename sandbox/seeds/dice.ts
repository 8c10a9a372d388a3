/** Random values that are the same at every start. `Math` isn't used, because it is slow inside Jest. */
export function dice(seed: number) {
  let state = seed;
  /** A number from 0 to 1. */
  const roll = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  const below = (limit: number) => (roll() * limit) | 0;
  const pick = <T>(list: readonly T[]): T => list[below(list.length)]!;
  return {
    roll,
    pick,
    /** A whole number, both ends included. */
    from: (least: number, most: number) => least + below(most - least + 1),
    happens: (chance: number) => roll() < chance,
    /** Picks `amount` different items. */
    some<T>(list: readonly T[], amount: number): T[] {
      const taken = new Set<T>();
      while (taken.size < amount && taken.size < list.length) taken.add(pick(list));
      return [...taken];
    },
  };
}
export type Dice = ReturnType<typeof dice>;
