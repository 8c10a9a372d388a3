import { useEffect, useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';
import type { UseDarkSigns, UseSignsOption } from './darkSigns.types';
import { onIOS } from './device';
import { useInView } from './inView';

/**
 * iOS asks the open page for the colour of the signs, and ignores React Native's `StatusBar` in an app with
 * scenes. So there the stacks get the colour as an option. This is the number of light pages and overlays in view.
 */
let light = 0;
const watchers = new Set<() => void>();

function addLight(count: number) {
  light += count;
  watchers.forEach((changed) => changed());
}

function darken() {
  if (onIOS) {
    addLight(1);
    return () => addLight(-1);
  }
  const entry = StatusBar.pushStackEntry({ barStyle: 'dark-content' });
  return () => StatusBar.popStackEntry(entry);
}

export const useDarkSigns: UseDarkSigns = (isLight) => {
  const wanted = useInView() && isLight;
  useEffect(() => (wanted ? darken() : undefined), [wanted]);
};

const watch = (changed: () => void) => {
  watchers.add(changed);
  return () => void watchers.delete(changed);
};
const none = {};
export const useSignsOption: UseSignsOption = () => {
  const isDark = useSyncExternalStore(watch, () => light > 0);
  if (!onIOS) return none;
  return { statusBarStyle: isDark ? 'dark' : 'light' };
};
