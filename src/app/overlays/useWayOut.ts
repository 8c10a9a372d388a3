import { useEffect, useEffectEvent, useState } from 'react';
import { guardPage } from '~/navigation/navigation';
import type { RouteName } from '~/navigation/routes';

/** Keeps back whoever leaves a page for another one, until she has said that she wants to lose what is unfinished. */
export function useWayOut(page: RouteName, isUnfinished: () => boolean, linksOnly = false) {
  const [way, setWay] = useState<{ goOn: () => void }>();
  const ask = useEffectEvent((goOn: () => void) => (isUnfinished() ? setWay({ goOn }) : goOn()));
  useEffect(() => guardPage(page, (goOn) => ask(goOn), linksOnly), [page, linksOnly]);
  const stay = () => setWay(undefined);
  const leave = () => {
    stay();
    way?.goOn();
  };
  return { visible: !!way, onStay: stay, onLeave: leave };
}
