import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls `keep` when the page closes, so that the draft also keeps what the seller typed before she went back. */
export function useLeaving(keep: () => void) {
  const navigation = useNavigation();
  const left = useEffectEvent(keep);
  useEffect(() => navigation.addListener('beforeRemove', () => left()), [navigation]);
}
