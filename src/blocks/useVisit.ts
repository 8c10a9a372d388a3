import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/**
 * Counts how often the page has got the focus. Undefined before the first time. The page is rendered again only when
 * the user returns to it, not when she leaves it.
 */
export function useVisit(): number | undefined {
  const navigation = useNavigation();
  const [visit, begin] = useState(() => (navigation.isFocused() ? 1 : undefined));
  const next = useRef(1);
  useFocusEffect(
    useCallback(() => {
      begin(next.current);
      return () => {
        next.current += 1;
      };
    }, []),
  );
  return visit;
}
