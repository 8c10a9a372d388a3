import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useStore } from 'react-redux';
import { cleanProfileStatus } from '~/state/profile/families';
import { removeToast } from '~/state/settings/slice';
import { useAppSelector } from '~/state/hooks';
import type { AppState } from '~/state/store';
import { windowSize } from '~/ui/theme';

const AWAY = windowSize.windowWidth;

/** Takes the toasts out of the queue one by one and slides each into the screen. */
export function useCurrentToast() {
  const store = useStore<AppState>();
  const queue = useAppSelector(({ settings }) => settings.toastQueue);
  const [toast, setToast] = useState(queue[0]);
  const [offset] = useState(() => new Animated.Value(AWAY));
  if (!toast && queue[0]) setToast(queue[0]);

  const drop = () => {
    store.dispatch(cleanProfileStatus());
    // A sign-out empties the queue, so its first toast may be a new one.
    if (store.getState().settings.toastQueue[0] === toast) store.dispatch(removeToast());
    setToast(undefined);
  };

  const run = useEffectEvent(() => {
    const slideTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 400, useNativeDriver: false });
    const othersWait = queue.length > 1;
    const way = othersWait
      ? [slideTo(0), Animated.delay(1000)]
      : [slideTo(0), Animated.delay(toast?.duration || 4000), slideTo(AWAY), Animated.delay(500)];
    const course = Animated.sequence(way);
    course.start(({ finished }) => finished && drop());
    return () => course.stop();
  });
  useEffect(() => {
    if (toast) return run();
    offset.setValue(AWAY);
  }, [toast, offset]);

  return { toast, offset, drop };
}
