import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { UseDarkSigns } from './darkSigns.types';
import { useInView } from './inView';

export const useDarkSigns: UseDarkSigns = (isLight) => {
  const wanted = useInView() && isLight;
  useEffect(() => {
    if (!wanted) return;
    const entry = StatusBar.pushStackEntry({ barStyle: 'dark-content' });
    return () => StatusBar.popStackEntry(entry);
  }, [wanted]);
};
