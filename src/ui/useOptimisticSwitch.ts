import { useRef, useState } from 'react';

/**
 * A switch that turns when it is pressed, without waiting for the server. `held` is the value in the store,
 * `ask` sends the change. When the request has ended, the value in the store counts again: after a failure this
 * switch turns back, and no other one does.
 */
export function useOptimisticSwitch(
  held: boolean,
  ask: (on: boolean) => Promise<unknown>,
): [on: boolean, turn: () => void] {
  const [wish, setWish] = useState<boolean>();
  const turns = useRef(0);
  const on = wish ?? held;
  const turn = () => {
    const mine = ++turns.current;
    setWish(!on);
    // If the user has pressed again meanwhile, the response to the earlier request must not turn the switch.
    void ask(!on).then(() => mine === turns.current && setWish(undefined));
  };
  return [on, turn];
}
