import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Keeps what was filled in on a step, also when the seller goes back instead of on. */
export function useLeaving(keep: () => void) {
  const navigation = useNavigation();
  const left = useEffectEvent(keep);
  useEffect(() => navigation.addListener('beforeRemove', () => left()), [navigation]);
}
