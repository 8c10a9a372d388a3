import { useEffect, useEffectEvent } from 'react';
import type { UseStillPage } from './stillPage.types';

export const useStillPage: UseStillPage = (isStill) => {
  const moved = useEffectEvent((event: TouchEvent) => {
    if (isStill()) event.preventDefault();
  });
  useEffect(() => {
    if (!globalThis.document) return;
    // Added in advance: a browser ignores a listener that is added after the finger has touched the screen.
    document.addEventListener('touchmove', moved, { passive: false });
    return () => document.removeEventListener('touchmove', moved);
  }, []);
};
