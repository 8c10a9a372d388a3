import { useRef, useState } from 'react';

/**
 * A switch that turns at the touch, before the server has agreed. `held` is what the store says, `ask` sends the
 * change. Once that has ended the store's word counts again: after a failure this switch, and no other, turns back.
 */
export function useAtOnce(
  held: boolean,
  ask: (on: boolean) => Promise<unknown>,
): [on: boolean, turn: () => void] {
  const [wish, setWish] = useState<boolean>();
  const turns = useRef(0);
  const on = wish ?? held;
  const turn = () => {
    const mine = ++turns.current;
    setWish(!on);
    // An earlier answer must not turn it under the finger.
    void ask(!on).then(() => mine === turns.current && setWish(undefined));
  };
  return [on, turn];
}
