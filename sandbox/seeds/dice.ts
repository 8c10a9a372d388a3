/** Chance that falls the same way at every start. Without `Math`, which is slow to reach inside tests. */
export function dice(seed: number) {
  let state = seed;
  /** From 0 up to 1. */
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
    /** So many different ones. */
    some<T>(list: readonly T[], amount: number): T[] {
      const taken = new Set<T>();
      while (taken.size < amount && taken.size < list.length) taken.add(pick(list));
      return [...taken];
    },
  };
}
export type Dice = ReturnType<typeof dice>;
