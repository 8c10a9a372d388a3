import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { cleanProfileStatus } from '~/state/profile/families';
import { removeToast } from '~/state/settings/slice';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { windowSize } from '~/ui/theme';

const AWAY = windowSize.windowWidth;

/** Takes the toasts out of the queue one by one and slides each into the screen. */
export function useCurrentToast() {
  const dispatch = useAppDispatch();
  const queue = useAppSelector(({ settings }) => settings.toastQueue);
  // A sign-out empties the queue, and with it goes what concerned the last user.
  const [toast] = queue;
  const [offset] = useState(() => new Animated.Value(AWAY));

  const drop = () => {
    dispatch(cleanProfileStatus());
    dispatch(removeToast());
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
