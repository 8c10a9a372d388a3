import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useInView } from '~/platform/inView';
import { useAppSelector } from '~/state/hooks';
import { uploadOf } from '~/state/sell/state';

/**
 * Calls `keep` when the page closes, so that the draft also keeps what the seller typed before she went back. Once she
 * has sent the product, the draft has each change at once: then she can be told which version was published.
 */
export function useLeaving(keep: () => void) {
  const navigation = useNavigation();
  const isInView = useInView();
  const isSent = useAppSelector((state) => uploadOf(state) !== undefined);
  const left = useEffectEvent(keep);
  useEffect(() => navigation.addListener('beforeRemove', () => left()), [navigation]);
  useEffect(() => {
    if (isSent && isInView) left();
  });
}
