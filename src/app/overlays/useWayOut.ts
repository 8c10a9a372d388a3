import { useEffect, useEffectEvent, useState } from 'react';
import { guardPage } from '~/navigation/navigation';
import type { RouteName } from '~/navigation/routes';

/**
 * While `isUnfinished` returns true, asks the user before `page` closes because she opens another page. With
 * `linksOnly` she is asked only about links and push messages. Returns the props for `LeaveModal`.
 */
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
