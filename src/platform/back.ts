import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import type { Back } from './back.types';
import { useInView } from './inView';

export const useBack: Back['useBack'] = (handler, active = true) => {
  const pressed = useEffectEvent(handler);
  const listens = useInView() && active;
  useEffect(() => {
    if (!listens) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      pressed();
      return true;
    });
    return () => listener.remove();
  }, [listens]);
};

// Nothing to do: on a phone the navigator listens to the back key itself, and there is no browser history.
export const followPages: Back['followPages'] = () => undefined;
export const matchHistory: Back['matchHistory'] = () => undefined;
